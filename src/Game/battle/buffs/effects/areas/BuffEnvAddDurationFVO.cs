/// <summary>A kind of zone.</summary>
public class BuffEnvAddDurationFVO
{
    public FactoryOrder envId = new();
}
