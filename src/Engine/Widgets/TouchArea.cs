namespace Vantor.Engine;

/// <summary>Takes touches in its box and is not seen.</summary>
public class TouchArea : Graphic
{
    public TouchArea() => TakesTouches = true;
    protected internal sealed override void Draw(Painter p) { }
}
