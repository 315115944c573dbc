/// <summary>The record of a material that raises potential.</summary>
public class VelocrestSourceMaterialCA : SourceMaterialCA
{
    public int exp;
}
