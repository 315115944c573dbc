/// <summary>Waits until a hit, or a heal, leaves somebody with few hit points.</summary>
public class BuffTriggerHpBelow(BuffTriggerHpBelowCA ca) : BuffTriggerByTargetTypeBase(ca, Enum_Event.GuildanceCondition_HP)
{
    public new BuffTriggerHpBelowCA ca = ca;

    public override void AddListener() => eventManager.AddListener<Unit>(_triggerEvent, Check);

    public override void RemoveListener() => eventManager.RemoveListener<Unit>(_triggerEvent, Check);

    private void Check(Unit unit)
    {
        if (CheckTargetType(unit) && unit.property.GetHpPercentSN() < ca.percent_SN)
            AddBuff();
    }
}
