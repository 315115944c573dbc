/// <summary>The record of the card that stays.</summary>
public class CardBuffReserveCardByCostCA : BuffBaseCA
{
    public string condition = "";
    public long cost_SN;
    public bool isToGrave;
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
