/// <summary>The record of other numbers for hits from a distance.</summary>
public class BuffAdjustDamageAttributeByDistanceCA : BuffAdjustDamageAttributeBaseCA
{
    public string judgeType = "";
    public long distance_SN;
}
