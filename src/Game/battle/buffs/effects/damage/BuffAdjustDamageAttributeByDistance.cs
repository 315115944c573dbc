/// <summary>For hits from near or from afar.</summary>
public class BuffAdjustDamageAttributeByDistance(BuffAdjustDamageAttributeByDistanceCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByDistanceCA ca = ca;

    public override bool Compare(BuffDamage damage)
    {
        if (damage.owner is not { } owner || damage.target is not Unit hit || owner == hit)
            return false;
        var distanceSN = Math.Abs(owner.x_SN - hit.x_SN);
        return ca.judgeType switch
        {
            "Less" => distanceSN < ca.distance_SN,
            "Equal" => distanceSN == ca.distance_SN,
            _ => distanceSN > ca.distance_SN,
        };
    }
}
