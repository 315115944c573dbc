/// <summary>The record of an immunity to good buffs, or to bad ones.</summary>
public class BuffImmuneEffectCA : BuffSustainCA
{
    /// <summary>The name of an <see cref="Enum_Buff.BaseEffect"/>, or of an effect type.</summary>
    public string immuneEffect = "";
}
