/// <summary>The record of an answer to heals.</summary>
public class BuffSelfTriggerBeenHealedCA : BuffSelfTriggerBaseCA
{
    /// <summary>What heals by itself doesn't count.</summary>
    public bool ignoreRecover;
}
