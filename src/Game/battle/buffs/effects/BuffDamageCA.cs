/// <summary>The record of a hit or a heal.</summary>
public class BuffDamageCA : BuffBaseCA
{
    public string type = "";
    public string source = "";
    public long skillRateFactorSN;
    public bool isHitSpakle;
}
