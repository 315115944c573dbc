/// <summary>A material that raises potential.</summary>
public class VelocrestSourceMaterial(VelocrestSourceMaterialCA ca) : SourceMaterial(ca)
{
    public new VelocrestSourceMaterialCA ca = ca;
}
