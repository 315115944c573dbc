namespace Engine;

/// <summary>Shows nothing and catches the pointer.</summary>
public sealed class HitArea : Graphic
{
    protected internal override void Paint(CanvasPen pen) { }
}
