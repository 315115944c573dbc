/// <summary>The record of a buff that takes another one from a card.</summary>
public class CardViewBuffDispelBuffByIdCA : BuffBaseCA
{
    public FactoryOrder buff = new();
    public int dispelTime;
    public bool isTriggerDispelEffect;
    public bool isSyncLogic;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buff);
    }
}
