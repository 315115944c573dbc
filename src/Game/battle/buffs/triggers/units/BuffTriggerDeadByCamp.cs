/// <summary>Waits until its holder has left the field, or somebody else has.</summary>
public class BuffTriggerDeadByCamp(BuffTriggerDeadByCampCA ca) : BuffTriggerBase(ca, Enum_Event.UnregUnit)
{
    public new BuffTriggerDeadByCampCA ca = ca;

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Check);

    public override void RemoveListener() => eventManager.RemoveListener<Unit>(_triggerEvent, Check);

    private void Check(Unit unit)
    {
        if (ca.camp == "Everyone" || ca.camp == "Self" && unit == target || ca.camp == "ExceptSelf" && unit != target)
            AddBuff();
    }
}
