/// <summary>The record of a buff that actions bring in place of another one.</summary>
public class BuffExchangeInvalidBuffCA : BuffSustainCA
{
    public FactoryOrder aimBuffId = new();
    public FactoryOrder changeBuffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(changeBuffId);
    }
}
