/// <summary>A material.</summary>
public class SourceMaterial(SourceMaterialCA ca) : Product(ca)
{
    public new SourceMaterialCA ca = ca;
}
