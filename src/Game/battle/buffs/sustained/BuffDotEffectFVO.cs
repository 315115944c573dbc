/// <summary>A buff that follows from another one, and who gets it.</summary>
public class BuffDotEffectFVO
{
    /// <summary>The name of an <see cref="Enum_Buff.Target"/>.</summary>
    public string targetType = "";

    public FactoryOrder buffId = new();
}
