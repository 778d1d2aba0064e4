using System.Reflection;

namespace Vantor.Client;

/// <summary>A value of a screen that texts and images in its view show by the field's name.</summary>
public sealed class UIProperty<T> : IOwnedData where T : class
{
    [NotCloned] private Action<T?>? _changed;
    /// <summary>The number of the last load: an older one that ends later is ignored.</summary>
    [NotCloned] private int _load;
    private T? _value;

    public T? Value
    {
        get => _value;
        set
        {
            _value = value;
            _changed?.Invoke(value);
        }
    }

    /// <summary>Shows the value now and whenever it is set.</summary>
    public void Bind(Action<T?> show)
    {
        _changed += show;
        show(_value);
    }

    /// <summary>Loads a picture and takes it as value, unless another one was asked for meanwhile.</summary>
    public async Task LoadAsync(string name)
    {
        int mine = ++_load;
        var asset = await World.Current.Assets.Load<T>(name + ".png");
        if (mine == _load) Value = asset;
    }

    /// <summary>The same for an image of its own, which may become as large as the picture.</summary>
    public async Task LoadAsyncImage(Image image, string name, bool isNativeSize)
    {
        int mine = ++_load;
        var picture = await World.Current.Assets.Load<Sprite>(name + ".png");
        if (mine != _load || image.IsDestroyed || picture == null) return;
        image.Sprite = picture;
        if (isNativeSize) image.SetNativeSize();
    }
}

/// <summary>A text that follows a field of its screen.</summary>
public class TextEX : Label
{
    /// <summary>The field's name; "TextKey" binds nothing.</summary>
    public string valueId { get; set; } = "";

    protected override void OnCreated()
    {
        base.OnCreated();
        switch (Bound.Field(this, valueId))
        {
            case UIProperty<string> words:
                words.Bind(text =>
                {
                    if (text != null) Text = text;
                });
                break;
            case UIProperty<Label> self:
                self.Value = this;
                break;
        }
    }
}

/// <summary>An image that follows a field of its screen.</summary>
public class ImageEX : Image
{
    public string valueId { get; set; } = "";

    protected override void OnCreated()
    {
        base.OnCreated();
        switch (Bound.Field(this, valueId))
        {
            case UIProperty<Sprite> picture:
                picture.Bind(sprite =>
                {
                    if (sprite != null) Sprite = sprite;
                });
                break;
            case UIProperty<Image> self:
                self.Value = this;
                break;
        }
    }
}

internal static class Bound
{
    /// <summary>The public field of the nearest screen around a component.</summary>
    public static object? Field(Component part, string name)
    {
        if (name.Length == 0 || name == "TextKey") return null;
        var view = part.Object.GetInParents<UIViewController>();
        return view?.GetType().GetField(name, BindingFlags.Instance | BindingFlags.Public)?.GetValue(view);
    }
}
