namespace Vantor.Client;

/// <summary>The base of a list's row.</summary>
public class ScrollItem : UIViewController
{
    /// <summary>Free for the row's own use.</summary>
    public int _index { get; set; }
    [NotCloned] private Action<ScrollItem>? _onClick;
    public Action<ScrollItem>? OnClick { get => _onClick; set => _onClick = value; }

    public virtual void OnItemSelect(bool selected) { }

    /// <summary>Puts the canvases inside the row just above the page or popup that it stands on.</summary>
    public override void RefreshCanvasVX()
    {
        var view = (Component?)Object.GetInParents<UIBasePage>() ?? Object.GetInParents<UIBasePopup>();
        if (view?.Object.Get<Canvas>() is { } own) LiftAbove(own);
    }
}

/// <summary>A scroll area that hands a drag across it to the one around it.</summary>
public sealed class ScrollRectNested : ScrollArea
{
    public ScrollArea? parentScrollRect { get; set; }
    protected override ScrollArea? Outer => parentScrollRect ?? base.Outer;
}
