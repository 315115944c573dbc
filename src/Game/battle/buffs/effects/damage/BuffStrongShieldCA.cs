/// <summary>The record of a cap on hits.</summary>
public class BuffStrongShieldCA : BuffSustainCA
{
    /// <summary>The share of the most hit points that one hit may take.</summary>
    public long skillParamSN;

    public string skillParamTag = "";
    public FactoryOrder buffId = new();

    /// <summary>A hit above the cap does nothing at all.</summary>
    public bool isImmune;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
