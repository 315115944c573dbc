/// <summary>The record of a short way.</summary>
public class BuffMoveCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.BuffMoveRef"/>.</summary>
    public string moveRef = "";

    public long offSetX_SN;
    public long offSetZ_SN;
}
