/// <summary>The record of a buff that waits for several of one card in the hand.</summary>
public class BuffTriggerSameCardInHandCA : BuffTriggerCardBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public int handCount;
    public FactoryOrder cardEffect = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(cardEffect);
    }
}
