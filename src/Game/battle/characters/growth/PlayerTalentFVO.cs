/// <summary>A talent of a character.</summary>
public class PlayerTalentFVO
{
    public FactoryOrder talentId = new();
}
