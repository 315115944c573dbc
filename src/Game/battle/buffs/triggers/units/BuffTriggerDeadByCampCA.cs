/// <summary>The record of a buff that waits until its holder has fallen, or somebody else.</summary>
public class BuffTriggerDeadByCampCA : BuffTriggerBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.TargetType"/>.</summary>
    public string camp = "";
}
