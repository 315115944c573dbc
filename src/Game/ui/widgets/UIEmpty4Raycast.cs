namespace Plume;

/// <summary>An invisible area that catches the pointer.</summary>
public class UIEmpty4Raycast : Graphic
{
    protected override void Paint(CanvasPen pen) { }
}
