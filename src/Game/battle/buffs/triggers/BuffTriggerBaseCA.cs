/// <summary>The record of a buff that waits for an event.</summary>
public class BuffTriggerBaseCA : BuffSustainCA
{
    public FactoryOrder buffId = new();
    public int cooldownFrame;

    /// <summary>The other buff acts with the owner's numbers as they are then.</summary>
    public bool isRefreshSnapshot;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
