/// <summary>The record of a hit or a heal.</summary>
public class BuffDamageCA : BuffBaseCA
{
    public string type = "";
    public string source = "";
    public string customDataTag = "";
    public long skillRateFactorSN;

    /// <summary>The skill's parameter that says how strong the hit is, or none.</summary>
    public string skillRateTag = "";
    public bool isHitSpakle;
}
