/// <summary>The record of the most that a hit is worth.</summary>
public class BuffTSetMaxDamageCA : BuffSustainCA
{
    public string source = "";
    public string customDataTag = "";
    public long skillRateFactorSN;
    public string skillRateTag = "";
}
