/// <summary>Waits until the energy of a side, whichever it is, passes a number.</summary>
public class BuffTriggerChangeCost(BuffTriggerChangeCostCA ca) : BuffTriggerBase(ca, Enum_Event.AdjustBattleCost)
{
    public new BuffTriggerChangeCostCA ca = ca;

    public override void AddListener() => eventManager.AddListener<long>(_triggerEvent, AdjustCost);

    public override void RemoveListener() => eventManager.RemoveListener<long>(_triggerEvent, AdjustCost);

    private void AdjustCost(long cost_SN)
    {
        if (Comparison.HoldsOrGreater(ca.judgeType, cost_SN, ca.cost_SN))
            AddBuff();
    }
}
