/// <summary>The record of a buff that waits for a moment of its holder's fight.</summary>
public class BuffSelfTriggerBaseCA : BuffSustainCA
{
    public FactoryOrder buffId = new();
    public int cooldownFrame;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
