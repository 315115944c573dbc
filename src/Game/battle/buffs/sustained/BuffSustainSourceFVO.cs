/// <summary>A number of the action that adds up when buffs join.</summary>
public class BuffSustainSourceFVO
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string sourceType = "";

    public string customSourceTag = "";
}
