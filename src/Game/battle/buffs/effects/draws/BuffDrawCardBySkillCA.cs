/// <summary>The record of the cards of a skill by its place.</summary>
public class BuffDrawCardBySkillCA : BuffDrawCardBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SkillSelect"/>.</summary>
    public string skillSelect = "";
}
