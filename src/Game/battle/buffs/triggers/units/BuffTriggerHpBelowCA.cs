/// <summary>The record of a buff that waits for few hit points.</summary>
public class BuffTriggerHpBelowCA : BuffTriggerByTargetTypeBaseCA
{
    public long percent_SN;
}
