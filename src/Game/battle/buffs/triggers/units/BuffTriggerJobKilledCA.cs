/// <summary>The record of a buff that waits until somebody of a job has fallen.</summary>
public class BuffTriggerJobKilledCA : BuffTriggerBaseCA
{
    public FactoryOrder jobId = new();
}
