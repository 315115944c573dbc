/// <summary>The record of a buff that waits until something happens to certain units.</summary>
public class BuffTriggerByTargetTypeBaseCA : BuffTriggerBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.TargetType"/>.</summary>
    public string side = "";
}
