/// <summary>The record of a buff that comes several times.</summary>
public class BuffLoopCA : BuffSustainCA
{
    /// <summary>How many times.</summary>
    public long skillParamSN;

    public string skillParamTag = "";
    public int loopFrame;
    public FactoryOrder buffId = new();

    /// <summary>The first time comes at once.</summary>
    public bool isFirst;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
