/// <summary>The record of a zone on the ground that gives a buff to whoever stands in it.</summary>
public class EnvironmentBaseCA : CABase
{
    public FactoryOrder startEffectId = new();
    public FactoryOrder endEffectId = new();
    public FactoryOrder effectId = new();
    public FactoryOrder buffId = new();
    public bool isSkill;
    public int interval;
    public int duration;
    public long radiusSN;
    public string environIconPath = "";
    public string tempenvironName = "";
    public string environName = "";
    public string tempenvironDetail = "";
    public string environDetail = "";

    /// <summary>The battle's screen tells of it.</summary>
    public bool isTipTrigger;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(startEffectId);
        handler.AddId(endEffectId);
        handler.AddId(effectId);
        handler.AddId(buffId);
    }
}
