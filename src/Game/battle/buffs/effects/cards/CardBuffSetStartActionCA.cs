/// <summary>The record of a buff that comes with a card's action.</summary>
public class CardBuffSetStartActionCA : BuffSustainCA
{
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
