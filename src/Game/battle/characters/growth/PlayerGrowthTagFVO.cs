/// <summary>A parameter that grows with a character.</summary>
public class PlayerGrowthTagFVO
{
    public FactoryOrder growthTagId = new();
}
