namespace tarn.home;

/// <summary>Somebody's trait.</summary>
public class AttributeTag(AttributeTagCA ca) : Product(ca)
{
    public new AttributeTagCA ca => (AttributeTagCA)base.ca;
}
