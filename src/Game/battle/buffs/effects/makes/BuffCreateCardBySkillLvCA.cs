/// <summary>The record of cards that are as good as a skill.</summary>
public class BuffCreateCardBySkillLvCA : BuffCreateCardCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SkillSelect"/>.</summary>
    public string skillSelect = "";
}
