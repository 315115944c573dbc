/// <summary>The record of a skill that always works.</summary>
public class SkillPassiveCA : SkillBaseCA
{
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
