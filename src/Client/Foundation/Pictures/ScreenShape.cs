namespace Vantor.Client;

/// <summary>Keeps an element at the edge clear of a display's notch.
/// The table says how far, for each size of screen that has one.</summary>
public sealed class AnchorController : Component
{
    /// <summary>0 takes the row's first margin, any other value the second.</summary>
    public int _type { get; set; }

    protected override void OnFirstFrame() => SetAnchor(Object);

    public void SetAnchor(SceneObject element)
    {
        if (Table.Get<TableNotchMargin>().GetNotchMarginData(World.PixelWidth, World.PixelHeight) is not { } row) return;
        float margin = _type == 0 ? row.margin1 : row.margin2;
        bool isAtRight = element.Box.AnchorMin.X == 1 && element.Box.AnchorMax.X == 1;
        bool isAtLeft = element.Box.AnchorMin.X == 0 && element.Box.AnchorMax.X == 0;
        if (isAtRight) element.Box.X -= margin;
        if (isAtLeft) element.Box.X += margin;
    }
}

/// <summary>Gives an object a size of its own on three shapes of screen; all others show it as the view has it.</summary>
public sealed class UIScaler : Component
{
    public float _screen16_9_Scale { get; set; } = 1.3f;
    public float _screen18_9_Scale { get; set; } = 1.3f;
    public float _screen4_3_Scale { get; set; } = 1.7f;

    protected override void OnCreated()
    {
        int longer = Math.Max(World.PixelWidth, World.PixelHeight);
        int shorter = Math.Min(World.PixelWidth, World.PixelHeight);
        if (longer * 9 == shorter * 16) Box.Scale = new(_screen16_9_Scale);
        else if (longer == shorter * 2) Box.Scale = new(_screen18_9_Scale);
        else if (longer * 3 == shorter * 4) Box.Scale = new(_screen4_3_Scale);
    }
}
