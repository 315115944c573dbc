/// <summary>Waits until the player's side gets its energy faster, or slower.</summary>
public class BuffTriggerCostRestoreChange(BuffTriggerCostRestoreChangeCA ca) : BuffTriggerBase(ca, Enum_Event.OnCostRestoreChange)
{
    public new BuffTriggerCostRestoreChangeCA ca = ca;

    public override void AddListener() => eventManager.AddListener(_triggerEvent, Check);

    public override void RemoveListener() => eventManager.RemoveListener(_triggerEvent, Check);

    private void Check()
    {
        if (Comparison.HoldsForCostRestore(ca.condition, ca.fixNum, ca.compareWithTeamData))
            AddBuff();
    }
}
