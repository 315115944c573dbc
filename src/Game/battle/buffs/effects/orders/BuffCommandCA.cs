/// <summary>The record of a way to go: from the middle of the fight, from the unit itself, or from its target.</summary>
public class BuffCommandCA : BuffSustainCA
{
    public bool isBasedOnBattleAreaCenter;
    public bool isBasedOnSelf;
    public long offsetXSN;
    public string customDataTag = "";
    public long offsetYSN;
    public string yTag = "";
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
