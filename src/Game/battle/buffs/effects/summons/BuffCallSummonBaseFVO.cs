/// <summary>A number that a creature gets from whoever calls it.</summary>
public class BuffCallSummonBaseFVO
{
    public string propertyType = "";
    public string numType = "";
    public string sourcesProperty = "";
    public string customDataTag = "";
    public long skillRateFactorSN;
    public string skillRateTag = "";
}
