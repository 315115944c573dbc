namespace Plume;

/// <summary>Shows nothing and catches the pointer.</summary>
public class UIEmpty4Raycast : Graphic
{
    protected override void Paint(CanvasPen pen) { }
}
