/// <summary>A kind of damage.</summary>
public class DamageTypeFVO
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageType"/>.</summary>
    public string type = "";
}
