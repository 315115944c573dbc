/// <summary>How much stronger foes are at each level.</summary>
public class GrowthAttributeMulti(GrowthAttributeMultiCA ca) : Product(ca)
{
    public new GrowthAttributeMultiCA ca = ca;
}
