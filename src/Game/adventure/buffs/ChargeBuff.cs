/// <summary>Marks a fighter that was knocked back.</summary>
public class ChargeBuff(CABase ca) : AdvBuffBase(ca)
{
    public new ChargeBuffCA ca => (ChargeBuffCA)base.ca;
}

/// <summary>A knock-back.</summary>
public class ChargeBuffCA : AdvBuffCA
{
    [Obsolete, Property("距离")] public double distance;
}
