/// <summary>The record of a skill that is used at once.</summary>
public class BuffUseSkillCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SkillSelect"/>.</summary>
    public string skillSelect = "";

    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
