/// <summary>A parameter that grows with the level.</summary>
public class GrowthTag(GrowthTagCA ca) : Product(ca)
{
    public new GrowthTagCA ca = ca;
}
