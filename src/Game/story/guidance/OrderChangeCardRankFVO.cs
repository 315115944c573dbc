/// <summary>A card that a lesson puts into the deck.</summary>
public class OrderChangeCardRankFVO
{
    public FactoryOrder unitID = new();
    public FactoryOrder skillID = new();
    public int skillLv;
}
