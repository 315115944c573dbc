/// <summary>The health of a unit in the player's team is low.</summary>
public class ConditionHP(ConditionHPCA record) : ConditionOnEvent<Unit>(record)
{
    private const int PlayersMask = (int)Enum_Unit.SelfMask.Team1;

    protected override Enum_Event Event => Enum_Event.GuildanceCondition_HP;

    public override void CheckCondition()
    {
        foreach (var unit in Partner.Manager<UnitManager>().GetUnitList(PlayersMask))
        {
            OnEvent(unit);
            if (bReached)
                return;
        }
    }

    protected override void OnEvent(Unit unit)
    {
        if (unit.selfMask == PlayersMask)
            ReachIf(!bReached && ShareOf(unit) <= record.hpPercent);
    }

    private static double ShareOf(Unit unit) =>
        SafeMath.SafeNumberToDouble(SafeMath.Division(unit.property.GetValueSN("CurrentHp"), unit.property.GetValueSN("HpMax")));
}

/// <summary>Another lesson has ended.</summary>
public class ConditionGuild(ConditionGuildCA record) : ConditionOnEvent(record)
{
    protected override Enum_Event Event => Enum_Event.GuildanceCondition_Guildance;

    public override void CheckCondition() => ReachIf(guildanceManager.excutedGuildanceID.Contains(record.guildanceID.id));

    protected override void OnEvent() => CheckCondition();
}

/// <summary>
/// A number of frames has passed, in all or in a foe's action. Without an action, only a check in exactly that frame can meet this condition.
/// </summary>
public class ConditionTime(ConditionTimeCA record) : ConditionOnEvent(record)
{
    private int _initFrame;

    protected override Enum_Event Event => record.cantPause ? Enum_Event.GuildanceCondition_TimeCantPause : Enum_Event.GuildanceCondition_Time;

    public override void InitParams()
    {
        base.InitParams();
        _initFrame = CBus.Instance.currentFrame;
    }

    public override void CheckCondition()
    {
        if (record.actionId.id > 0)
        {
            ReachIf(IsFoeActing());
            return;
        }
        var elapsed = CBus.Instance.currentFrame - _initFrame;
        if (elapsed <= record.frame)
            ReachIf(elapsed == record.frame);
    }

    protected override void OnEvent() => CheckCondition();

    private bool IsFoeActing()
    {
        foreach (var foe in Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team2))
            if (foe.currentAction is { } action && action.ca.id == record.actionId.id && action.excuteFrame >= record.frame)
                return true;
        return false;
    }
}

/// <summary>The player has clicked anywhere, after a minimum time.</summary>
public class ConditionMouseDown(ConditionMouseDownCA record) : ConditionOnEvent(record)
{
    private double _time;

    protected override Enum_Event Event => Enum_Event.GuildanceCondition_MouseDown;

    public override void InitParams()
    {
        base.InitParams();
        _time = Clock.Now;
    }

    public override void CheckCondition() => ReachIf(Formula.TimeToFrame((float)(Clock.Now - _time)) >= record.frame);

    protected override void OnEvent() => CheckCondition();
}

/// <summary>Any unit starts a certain action.</summary>
public class ConditionSwitchActionById(ConditionSwitchActionByIdCA record) : ConditionOnEvent<int>(record)
{
    protected override Enum_Event Event => Enum_Event.GuidanceCondition_SwitchActionById;

    protected override void OnEvent(int actionId)
    {
        if (actionId == record.actionId.id)
            Reach();
    }
}
