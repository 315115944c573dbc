/// <summary>A skin that a character can wear.</summary>
public class UnitSkinFVO
{
    public FactoryOrder unitViewId = new();
}
