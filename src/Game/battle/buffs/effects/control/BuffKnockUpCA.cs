/// <summary>The record of a throw.</summary>
public class BuffKnockUpCA : BuffBaseCA
{
    public long speedYSN;
    public long speedXSN;

    /// <summary>The name of an <see cref="Enum_Buff.RepelledType"/>: which way.</summary>
    public string repelledType = "";

    /// <summary>The unit comes down at a certain place.</summary>
    public bool toFixedX;

    public long posXSN;
}
