/// <summary>Waits until a certain buff of somebody reaches a level, its first and its end included.</summary>
public class BuffTriggerBuffLevel(BuffTriggerBuffLevelCA ca) : BuffTriggerByTargetTypeBase(ca, Enum_Event.BuffLevelChange)
{
    public new BuffTriggerBuffLevelCA ca = ca;

    public override void AddListener() => eventManager.AddListener<BuffSustain, int>(_triggerEvent, Check);

    public override void RemoveListener() => eventManager.RemoveListener<BuffSustain, int>(_triggerEvent, Check);

    public virtual void Check(BuffSustain buff, int buffLvDiff)
    {
        if (buff.target is Unit unit)
            Compare(unit, buff.ca.id, buff.Level);
    }

    public void Compare(Unit tUnit, int id, int level)
    {
        if (id == ca.judgeBuffId.id && CheckTargetType(tUnit) && Comparison.Holds(ca.judgeType, level, ca.judgeLevel))
            AddBuff();
    }
}
