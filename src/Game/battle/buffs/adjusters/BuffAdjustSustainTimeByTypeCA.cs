/// <summary>The record of a change to how long buffs of one effect type last.</summary>
public class BuffAdjustSustainTimeByTypeCA : BuffAdjustSustainBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SpecialEffect"/>.</summary>
    public string buffType = "";
}
