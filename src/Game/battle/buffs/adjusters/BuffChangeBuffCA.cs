/// <summary>The record of a buff that comes in place of another one.</summary>
public class BuffChangeBuffCA : BuffSustainCA
{
    public FactoryOrder aimBuffId = new();
    public FactoryOrder changeBuffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(changeBuffId);
    }
}
