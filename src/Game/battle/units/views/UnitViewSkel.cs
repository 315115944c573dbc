/// <summary>A unit drawn as a figure of bones.</summary>
public class UnitViewSkel : UnitView
{
    public new UnitViewSkelCA ca = null!;

    public UnitViewSkel(UnitViewSkelCA ca) : base(ca) { }

    public void ResetSkelTime() { }

    public void SetOutlineColor(float r, float g, float b, float a, float outlineWidth) { }
}
