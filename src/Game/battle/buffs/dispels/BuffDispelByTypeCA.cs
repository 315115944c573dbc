/// <summary>The record of a dispel by effect type.</summary>
public class BuffDispelByTypeCA : BuffDispelBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SpecialEffect"/>.</summary>
    public string targetSpecialType = "";
}
