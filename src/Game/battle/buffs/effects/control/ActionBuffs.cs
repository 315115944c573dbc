/// <summary>Makes a unit flinch, and plays the effect of an interruption.</summary>
public class BuffBreakAction(BuffBreakActionCA ca) : BuffStrikeAction(ca)
{
    public new BuffBreakActionCA ca => (BuffBreakActionCA)base.ca;

    protected override void AddBuff()
    {
        if (target is Unit unit)
            EffectPlace.Show(owner, unit, ca.effectId.id, ca.effectPointType, ca.offsetX, ca.offsetY);
    }
}

/// <summary>The record of an interruption.</summary>
public class BuffBreakActionCA : BuffStrikeActionCA
{
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Origin);
    [Property("X偏移")] public double offsetX;
    [Property("Y偏移")] public double offsetY;
    [Reference<EffectFactory>("打断特效")] public FactoryOrder effectId = new();
}

/// <summary>Sets a unit's next action.</summary>
public class BuffChangeAction(BuffChangeActionCA ca) : BuffBase(ca)
{
    public new BuffChangeActionCA ca => (BuffChangeActionCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit { controller: { } controller } unit || ca.ActionId.id < 1)
            return 0;
        var last = unit.currentAction;
        var next = unit.GetAction(ca.ActionId.id);
        next.isForceChange = ca.isForceChange;
        if (snapshot!.skillId > 0)
            next.SetSkillLv(Partner.Factory<SkillFactory>().GetCA<SkillBaseCA>(snapshot.skillId), snapshot.skillLv);
        next.SetIsSkill(isSkill);
        controller.SetAction(next, controller.Target, controller.targetX_SN, controller.targetY_SN, controller.targetZ_SN);
        if (last is null)
            return 0;
        next.isLeaderCard = last.isLeaderCard;
        next.CopyCardProperty(last);
        if (last.isUseFixedDirection)
            next.SetDirection(last.direction, last.targetXOffsetSN);
        return 0;
    }
}

/// <summary>The record of a unit's next action.</summary>
public class BuffChangeActionCA : BuffBaseCA
{
    [Reference<UnitActionFactory>("动作")] public FactoryOrder ActionId = new();
    [Property("强制切换")] public bool isForceChange;
}

/// <summary>Makes a unit flinch, unless it has a shield or its current action is more important.</summary>
public class BuffStrikeAction(BuffStrikeActionCA ca) : BuffBase(ca)
{
    public new BuffStrikeActionCA ca => (BuffStrikeActionCA)base.ca;

    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit && unit.CountShield(null) < 1 && unit.ChangeActionFor(ChooseAction(), false, ca.stateFrameMax))
            AddBuff();
        OnEnd();
        return 0;
    }

    /// <summary>Gives further buffs to the unit that flinches.</summary>
    protected virtual void AddBuff() { }

    private Enum_Unit.BaseAction ChooseAction()
    {
        var bendsBack = ca.actionType == nameof(Enum_Unit.ActionType.StaggerBack)
            || ca.actionType == nameof(Enum_Unit.ActionType.StaggerRandom) && SafeMath.RandomSN() > SafeMath.safeNumberTime / 2;
        return bendsBack ? Enum_Unit.BaseAction.AttackedBack : Enum_Unit.BaseAction.Attacked;
    }
}

/// <summary>The record of a buff that makes a unit flinch.</summary>
public class BuffStrikeActionCA : BuffBaseCA
{
    [Choice<Enum_Unit.ActionType>("受击类型")] public string actionType = nameof(Enum_Unit.ActionType.StaggerFront);

    /// <summary>The maximum duration in frames; below 1 the action plays in full.</summary>
    [Property("最大持续帧数")] public int stateFrameMax;
}

/// <summary>Shakes its holder's view as long as the attacker lives.</summary>
public class BuffStrikeShake(BuffStrikeShakeCA ca) : BuffSustain(ca, "Stagger")
{
    private int _shakeFrame;
    private int _direction;

    public new BuffStrikeShakeCA ca => (BuffStrikeShakeCA)base.ca;

    public override bool CheckCanAddBuff(Unit target) => !target.buffSystem.Holds("SuperArmor");

    public override void InitParams()
    {
        base.InitParams();
        (_shakeFrame, _direction) = (0, 1);
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if ((target as Unit)?.currentAction?.actionLevel > (int)Enum_Unit.ActionLevel.NormalAttack)
            Dispel(1, true);
        return 0;
    }

    public override void Update()
    {
        base.Update();
        if (owner is { isAlive: true } && !IsEnd)
            SingleShake();
    }

    public override void OnEnd()
    {
        base.OnEnd();
        (target as Unit)?.view?.ShakeView(0);
    }

    private void SingleShake()
    {
        if (ca.shakeLastFrame < 1)
            return;
        _shakeFrame++;
        if (_shakeFrame > ca.shakeLastFrame)
            (_direction, _shakeFrame) = (-_direction, -ca.shakeLastFrame);
        else if (_shakeFrame == 0)
            _direction = -_direction;
        (target as Unit)?.view?.ShakeView(ca.shakeOffsetX / ca.shakeLastFrame * _shakeFrame * _direction * (int)snapshot!.direction);
    }
}

/// <summary>The record of a shake: its amplitude, and the frames of a half swing.</summary>
public class BuffStrikeShakeCA : BuffSustainCA
{
    [Property("最大偏移")] public double shakeOffsetX;
    [Property("半程帧数")] public int shakeLastFrame;
}

/// <summary>Replaces certain actions of its holder.</summary>
public class BuffExchangeTargetAction(BuffExchangeTargetActionCA ca) : BuffSustain(ca, "ExchangeAction")
{
    public new BuffExchangeTargetActionCA ca => (BuffExchangeTargetActionCA)base.ca;

    /// <summary>The replacement for an action, or null.</summary>
    public BuffExchangeActionVO? Judge(int actionId)
    {
        foreach (var row in ca.changeActionList)
            if (row.sourceActionID.id == actionId)
                return row;
        return null;
    }
}

/// <summary>The record of replaced actions.</summary>
public class BuffExchangeTargetActionCA : BuffSustainCA
{
    [Property("替换动作列表", Columns = "sourceActionID")] public List<BuffExchangeActionVO> changeActionList = [];
}

/// <summary>An action, and what replaces it.</summary>
public class BuffExchangeActionVO
{
    [Reference<UnitActionFactory>("原动作")] public FactoryOrder sourceActionID = new();
    [Reference<UnitActionFactory>("目标动作")] public FactoryOrder targetActionID = new();
}
