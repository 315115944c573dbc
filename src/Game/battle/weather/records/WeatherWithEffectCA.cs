/// <summary>The record of a weather that is shown by effects.</summary>
public class WeatherWithEffectCA : WeatherBaseCA
{
    public FactoryOrder startEffectId = new();
    public FactoryOrder endEffectId = new();
    public FactoryOrder effectId = new();
    public long offsetXSN;
    public long offsetYSN;
    public long offsetZSN;
}
