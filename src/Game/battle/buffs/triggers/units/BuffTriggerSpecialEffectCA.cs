/// <summary>The record of a buff that waits for an effect type.</summary>
public class BuffTriggerSpecialEffectCA : BuffTriggerBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SpecialEffect"/>.</summary>
    public string specialEffect = "";
}
