/// <summary>Waits until somebody of a job has fallen.</summary>
public class BuffTriggerJobKilled(BuffTriggerJobKilledCA ca) : BuffTriggerBase(ca, Enum_Event.JobKilled)
{
    public new BuffTriggerJobKilledCA ca = ca;

    public override void AddListener() => eventManager.AddListener<int>(_triggerEvent, Fall);

    public override void RemoveListener() => eventManager.RemoveListener<int>(_triggerEvent, Fall);

    /// <summary>
    /// Gets only a job id, not the unit that fell. An override replaces the test while AddListener
    /// and RemoveListener stay as they are, since their delegates call the overriding method.
    /// </summary>
    public virtual void Fall(int jobId)
    {
        if (jobId == ca.jobId.id)
            AddBuff();
    }
}
