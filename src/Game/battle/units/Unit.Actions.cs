public partial class Unit
{
    public UnitAction? currentAction;

    /// <summary>The record of the action before the running one, or -1.</summary>
    public int lastActionId;

    /// <summary>Whether an action of this level may interrupt the running one.</summary>
    public bool CanBeginAction(int actionLevel)
    {
        if (currentAction is null)
            return true;
        var runningLevel = currentAction.GetCurrentActionLevel();
        return actionLevel > runningLevel || actionLevel == runningLevel && currentAction.IsInBackShake();
    }

    public UnitAction GetAction(int id)
    {
        var action = (UnitAction)Actions.Produce(id)!;
        action.isNormalAttack = action.ca.actionLevel == nameof(Enum_Unit.ActionLevel.NormalAttack);
        action.owner = this;
        return action;
    }

    /// <summary>The unit's action for standing, walking, falling and the like; standing is the fallback.</summary>
    public UnitAction? GetAction(Enum_Unit.BaseAction baseAction) => GetActionId(baseAction) is > 0 and var id ? GetAction(id) : null;

    /// <summary>The record of a base action, or null.</summary>
    public UnitActionCA? GetActionCA(Enum_Unit.BaseAction baseAction) =>
        GetActionId(baseAction) is > 0 and var id ? Actions.GetCA<UnitActionCA>(id) : null;

    public bool ChangeAction(Enum_Unit.BaseAction baseAction, bool isForce) => ChangeActionFor(baseAction, isForce, -1);

    /// <summary>Starts an action that lasts for the given number of frames at most; below 1 it plays in full.</summary>
    internal bool ChangeActionFor(Enum_Unit.BaseAction baseAction, bool isForce, int frameMax)
    {
        // Most requests are refused in every frame, so the action is created only after this check.
        if (GetActionCA(baseAction) is not { } record)
            return false;
        if (!isForce && !CanBeginAction(record.actionLevelInt))
        {
            AimWalk(record.actionLevelInt, null, x_SN + (int)direction * SafeMath.safeNumberTime, y_SN, z_SN);
            return false;
        }
        var action = GetAction(record.id);
        action.SetTarget(null, x_SN + (int)direction * SafeMath.safeNumberTime, y_SN, z_SN);
        // Another action may follow at once, which has its own length.
        action.SetFrameMax(frameMax);
        return ChangeAction(action, isForce);
    }

    /// <summary>Starts an action unless the running one is more important. A refused action is stopped, except for a commanded one, which waits.</summary>
    public bool ChangeAction(UnitAction action, bool isForce)
    {
        if (action == currentAction)
            return false;
        if (!isForce && !CanBeginAction(action.actionLevel))
        {
            AimWalk(action.actionLevel, action.Target, action.TargetX_SN, action.TargetY_SN, action.TargetZ_SN);
            StopUnlessCommanded(action);
            return false;
        }
        if (action.actionLevel == (int)Enum_Unit.ActionLevel.NormalSkill && Holds("BanSkill"))
        {
            action.Stop();
            return false;
        }
        LeaveAction(action.ca.id);
        // The end of the running action may end a phase, which recycles its controller's queued actions.
        if (action.isRecycled)
        {
            currentAction = null;
            ChangeAction(Enum_Unit.BaseAction.Stand, true);
            return false;
        }
        action.AddCardProperty();
        var isCrit = Formula.IsCrit(property.GetValueSN("Cri"));
        action = ExchangeAction(isCrit ? UseCritAction(action) : action);
        lastActionId = currentAction?.ca.id ?? lastActionId;
        currentAction = action;
        BeginAction(isCrit);
        return true;
    }

    /// <summary>Redirects a unit that is already walking.</summary>
    internal void AimWalk(int actionLevel, Unit? target, long targetXSN, long targetYSN, long targetZSN)
    {
        const int move = (int)Enum_Unit.ActionLevel.Move;
        if (actionLevel == move && currentAction!.GetCurrentActionLevel() == move)
            currentAction.SetTarget(target, targetXSN, targetYSN, targetZSN);
    }

    private int GetActionId(Enum_Unit.BaseAction baseAction)
    {
        var record = polymorphUnitCA ?? ca;
        var id = baseAction switch
        {
            Enum_Unit.BaseAction.Move => record.actionMoveID.id,
            Enum_Unit.BaseAction.Attacked => record.actionAttackedID.id,
            Enum_Unit.BaseAction.Stun => record.actionStunID.id,
            Enum_Unit.BaseAction.Dead => record.actionDeadID.id,
            Enum_Unit.BaseAction.AttackedBack => record.actionAttackedBackID.id,
            Enum_Unit.BaseAction.Victory => record.actionVictoryID.id,
            Enum_Unit.BaseAction.KnockUp => GetKnockUpId(record),
            _ => -1,
        };
        return id > 0 ? id : record.actionStandID.id;
    }

    // A unit in another form has no knock-up animation, and uses that for a hit instead.
    private int GetKnockUpId(UnitCA record)
    {
        var id = isPolymorph ? record.actionAttackedBackID.id : record.actionKnockUpID.id;
        return id > 0 ? id : record.actionStunID.id;
    }

    private void StopUnlessCommanded(UnitAction action)
    {
        if (action != controller?.setAction)
            action.Stop();
    }

    // The offset of the animation becomes part of the unit's place.
    private void LeaveAction(int nextId)
    {
        if (currentAction is { } running && running.ca.id != nextId)
        {
            foreach (var buff in new BuffWalk(buffSystem.GetBuffLink(), isLiveOnly: true))
                if (buff.ca.isBindAction)
                    buff.Dispel(buff.levelMax, true);
            ReleaseActionPresentation();
        }
        // The end of a buff may have started another action, which has to be stopped in turn.
        if (currentAction is not { } action)
            return;
        y_SN += action.GetOffsetYSN();
        x_SN += action.GetOffsetXSN();
        action.Stop();
    }

    private UnitAction UseCritAction(UnitAction action)
    {
        if (action.actionLevel != (int)Enum_Unit.ActionLevel.NormalAttack || controller!.ca.normalAttackCritID.id < 1)
            return action;
        var crit = GetAction(controller.ca.normalAttackCritID.id);
        currentAction = crit;
        crit.TakeOver(action);
        controller.UpdateSetAction(action, crit);
        action.Stop();
        crit.AddCardProperty();
        return crit;
    }

    private UnitAction ExchangeAction(UnitAction action)
    {
        foreach (BuffExchangeTargetAction exchange in Live("ExchangeAction"))
        {
            if (exchange.Judge(action.ca.id) is not { } row)
                continue;
            var other = GetAction(row.targetActionID.id);
            other.TakeOver(action);
            controller!.UpdateSetAction(action, other);
            other.TakeOverSkill(action);
            StopUnlessCommanded(action);
            other.AddCardProperty();
            return other;
        }
        return action;
    }

    private void BeginAction(bool isCrit)
    {
        var action = currentAction!;
        action.actionData!.sourceCard?.ShowCutIn();
        action.HandleSnapShot(isCrit);
        if (action.isClearEnergy)
            ChangeEnergy(-Property.GetDefaultMaxValueSN("Energy"));
        Events.Broadcast(Enum_Event.GuidanceCondition_SwitchActionById, action.ca.id);
        AddStartBuffs(action);
        if (action.actionLevel > (int)Enum_Unit.ActionLevel.NormalAttack)
            foreach (var stagger in All("Stagger"))
                stagger.Dispel(1, true);
        // A start buff or the end of a stagger may already have started another action.
        if (currentAction != action)
            return;
        // An action without playable states ends immediately, unless it is the one for standing.
        if (action.Excute() && action.ca.id != GetActionId(Enum_Unit.BaseAction.Stand))
            ChangeAction(Enum_Unit.BaseAction.Stand, false);
        if (currentAction != action)
            return;
        if (action.actionLevel == (int)Enum_Unit.ActionLevel.NormalAttack)
            BeginNormalAttack(action);
        if (action.isSkill)
            foreach (BuffSelfTriggerBase trigger in Live("UseSkillTrigger"))
                trigger.AddBuff();
    }

    private void AddStartBuffs(UnitAction action)
    {
        foreach (var (buffId, level) in action.startBuffs.ToArray())
        {
            var buff = Buffs.Produce(buffId, this, property.snapshot, action, this, GetUnitOffsetPosition(), false, ca.id, sid);
            if (buff is null)
                continue;
            if (buff is BuffSustain sustain)
                sustain.SetLevel(level, false);
            else if (buff is BuffDamage damage)
                damage.level = level;
            AddBuff(buff);
        }
    }

    // An attack that takes longer than the interval between attacks is sped up.
    private void BeginNormalAttack(UnitAction attack)
    {
        var interval = Formula.CountAtkSpeedInterval(property.GetValueSN("Accelerate"));
        var acting = ActingController!;
        acting.SetNormalAttackInterval(interval);
        acting.ResetNormalAttack();
        attack.speedUpFrameRateSN = interval > attack.frameTotal ? SafeMath.safeNumberTime : SafeMath.DoubleToSafeNumber((double)attack.frameTotal / interval);
        foreach (BuffSelfTriggerBase trigger in Live("NormalAttack"))
            trigger.AddBuff();
        if (currentAction != attack)
            return;
        foreach (BuffNormalAttackAddHitBuff buff in Live("NormalAttackAddHitBuff"))
        {
            if (buff.ca.isDamage)
                attack.AddHitBuffAfterDamage(buff.ca.buffTreeId.id);
            if (buff.ca.isHeal)
                attack.AddHitBuffAfterHeal(buff.ca.buffTreeId.id);
        }
    }
}
