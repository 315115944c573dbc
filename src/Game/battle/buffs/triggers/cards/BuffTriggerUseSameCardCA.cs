/// <summary>The record of a buff that waits for the same card several times in a row.</summary>
public class BuffTriggerUseSameCardCA : BuffTriggerCardBaseCA
{
    public string tag = "";
    public long count_SN;
}
