/// <summary>The record of an answer to heals.</summary>
public class BuffSelfTriggerBeenHealedCA : BuffSustainCA
{
    public bool ignoreRecover;
}
