/// <summary>A tremor that comes again and again; its times count frames.</summary>
public class BGShakeFVO
{
    public FactoryOrder shakeEffectId = new();
    public int firstDelay;
    public int intervalStart;
    public int intervalRandom;
}
