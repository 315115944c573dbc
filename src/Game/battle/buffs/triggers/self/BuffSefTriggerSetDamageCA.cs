/// <summary>The record of an addition to hits.</summary>
public class BuffSefTriggerSetDamageCA : BuffSelfTriggerBaseCA
{
    public FactoryOrder targetBuffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(targetBuffId);
    }
}
