/// <summary>The record of an end to all good buffs, or to all bad ones.</summary>
public class BuffDispelByBaseEffectCA : BuffDispelBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.BaseEffect"/>.</summary>
    public string targetEffect = "";

    public bool isIncludeCantDispel;
    public bool isTriggerDispelEffect;
}
