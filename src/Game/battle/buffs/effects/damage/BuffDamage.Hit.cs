// Applying a hit, and its consequences.
public partial class BuffDamage
{
    private static readonly Dictionary<string, (string Made, string Total)> Totals = new()
    {
        ["Magic"] = ("MakeDamageMagical", "MagicalDamageTotal"),
        ["Frozen"] = ("MakeDamageFreeze", "FreezeDamageTotal"),
        ["Fire"] = ("MakeDamageFire", "FireDamageTotal"),
        ["Thunder"] = ("MakeDamageElectric", "ElectricDamageTotal"),
        ["AntiEnergy"] = ("MakeDamageAntiEnergy", "AntiEnergyDamageTotal"),
        ["Physic"] = ("MakeDamagePhysical", "PhysicalDamageTotal"),
    };

    /// <summary>Splits the hit evenly among the units of the target's side that share damage. False if the target doesn't.</summary>
    private bool Share(Unit unit)
    {
        if (!Has(unit, "InjureToShare"))
            return false;
        _sharers.Clear();
        foreach (var other in Partner.Manager<UnitManager>().GetUnitList(unit.selfMask))
            if (other.isAlive && Has(other, "InjureToShare"))
                _sharers.Add(other);
        foreach (var sharer in _sharers)
        {
            var share = ProduceNext(ca.id, sharer);
            (share as BuffDamage)?.SetInjureToShare(_sharers.Count);
            Give(share, sharer);
        }
        return _sharers.Count > 0;
    }

    // Owners of protecting buffs take a share of the full amount each, in whole points.
    private long TakeOver(Unit unit, long amountSN)
    {
        foreach (BuffSefTriggerSetDamage trigger in All(owner, "SetDamage"))
            trigger.Add2Buff(unit);
        var leftSN = amountSN;
        foreach (BuffTakeDamage helper in All(unit, "TakeDamage"))
        {
            if (leftSN <= SafeMath.safeNumberTime)
                break;
            var partSN = Math.Min(leftSN, SafeMath.Floor(SafeMath.Multiplication(amountSN, helper.ca.takeDamagePercent_SN)));
            // A dead unit can't take over damage.
            if (partSN < SafeMath.safeNumberTime || helper.owner is not { isAlive: true } protector)
                continue;
            protector.HandleDamage(ca.type, partSN, isSkill, _isCrit, false, this, out _, out _, out _, !ca.isNotShowDamage);
            leftSN -= partSN;
        }
        return leftSN;
    }

    private int Hit(Unit unit, long amountSN)
    {
        var wasAlive = unit.isAlive;
        var result = unit.HandleDamage(ca.type, amountSN, isSkill, _isCrit, _isBlock, this, out var overflowSN, out var isImmune, out var isEvade, !ca.isNotShowDamage);
        if (isEvade)
            return -1;
        Shake(unit);
        EffectPlace.Show(owner, unit, ca.hitEffectId.id, "GetHit", 0, 0);
        AddHitBuffs();
        if (_isBlock)
            foreach (BuffSelfTriggerParry trigger in All(unit, "ParryTrigger"))
                trigger.AddBuff();
        if (wasAlive && !unit.isAlive)
            eventManager.Broadcast(Enum_Event.Kill, owner!, unit, isSkill, snapshot!);
        if (!ca.isNotRecord)
            Record(unit, amountSN, result, overflowSN);
        if (!isImmune && amountSN > 0)
            Reflect(unit, amountSN);
        return isImmune ? -1 : 0;
    }

    private void Shake(Unit unit)
    {
        if (isDotUpdate || ca.shakeXPerFrame <= 0 || ca.shakeDuration < 1 || ca.type is "Heal" or "HitHeal")
            return;
        var id = DataManager.Current.battleConfig!.ca.roleShakeEffectId.id;
        if (Partner.FactoryOrNone<EffectFactory>()?.Produce(owner?.GetViewExchangeEffect(id) ?? id) is not RoleShakeEffect shake)
            return;
        shake.SetDirection(snapshot!.direction);
        shake.SetParams(ca.shakeDuration, (float)ca.shakeXPerFrame);
        unit.AddRoleShakeEffect(shake);
        if (!shake.isRecycled)
            shake.Excute();
    }

    // Gives the action's hit buffs to the target, even if the action has ended. Hits of those buffs give no further ones.
    private void AddHitBuffs()
    {
        if (isDotUpdate || action is null || !snapshot!.isUseActionHitEffect)
            return;
        var shared = snapshot.actionData;
        var rows = IsHeal ? action.ca.healHitBuffList : shared?.damageHitBuffList;
        var more = IsHeal ? shared?.tempHealHitBuffList : shared?.tempDamageHitBuffList;
        // By index: a buff may end the action, and with it the lists.
        for (var index = 0; index < rows?.Count; index++)
            AddHitBuff(rows[index].buffId.id);
        for (var index = 0; index < more?.Count; index++)
            AddHitBuff(more[index]);
    }

    private void AddHitBuff(int id)
    {
        if (ProduceNext(id, target) is not { } next)
            return;
        if (next.GetSnapshot() is { } values)
            values.isUseActionHitEffect = false;
        target!.AddBuff(next);
    }

    private void Reflect(Unit unit, long amountSN)
    {
        if (unit == owner || owner is null or SysUnit)
            return;
        foreach (BuffAntiInjure mirror in All(unit, "AntiInjure"))
            mirror.Reflect(owner, amountSN);
    }

    private void Record(Unit unit, long amountSN, int result, long overflowSN)
    {
        if (result != 0)
            AddSnapshotValueSN(overflowSN, result < 0 ? "DamageSpillover" : "HealSpillover", "Number");
        RecordStatistics(amountSN, result == 0 ? 0 : overflowSN);
        if (!IsHeal)
            RecordDamage(unit, amountSN);
        eventManager.Broadcast(Enum_Event.GuildanceCondition_HP, unit);
        if (ca.setCustomValue != "")
            snapshot!.SetAttributeBase(amountSN, ca.setCustomValue, "Number", true);
    }

    // Hits and heals by summoned units count for the unit that summoned them, if there is one.
    private void RecordStatistics(long amountSN, long overflowSN)
    {
        if (owner is null || Partner.Manager<BattleControlManager>().GetTeamData(owner.GetTeamNO())?.battleData is not { } statistics)
            return;
        Unit credited = owner;
        while (credited is Summon { owner: { } master })
            credited = master;
        if (credited is Summon)
            credited = owner;
        var isPlayers = credited.Side == Enum_Unit.Side.Team1;
        var card = isSkill ? snapshot!.targetCard : null;
        statistics.AddRoleData(credited.ca.id, IsHeal ? DataType.Heal : DataType.Damage, IsHeal ? -amountSN : amountSN);
        if (IsHeal && isPlayers)
            statistics.RecordBattleFlow(BattleFlow.effective_heal, -amountSN - overflowSN, true);
        else if (isPlayers && isSkill)
            statistics.RecordBattleFlow(BattleFlow.skill_dmg, amountSN, true);
        if (card is not null && (IsHeal || isPlayers))
            statistics.RecordSkillInfo(card, IsHeal ? SkillFlow.heal : SkillFlow.dmg, IsHeal ? -amountSN : amountSN, true);
    }

    private void RecordDamage(Unit unit, long amountSN)
    {
        if (!snapshot!.isDot && unit != owner && !ca.isNoAdditionalAttack)
            snapshot.SetAttributeBase(SafeMath.safeNumberTime, "ExtraAttackActive", "Number");
        AddSnapshotValueSN(amountSN, "MakeDamage", "Number");
        AddSnapshotValueSN(amountSN, "MakeDamageTotal", "Number");
        if (unit.ca.id != owner?.ca.id)
            AddSnapshotValueSN(amountSN, "MakeSingleDamage", "Number");
        if (owner is not null && owner.Side != Enum_Unit.Side.Team2)
            ReportDamage(SafeMath.SafeNumberToInt(amountSN));
        if (Totals.TryGetValue(ca.type, out var names))
        {
            AddSnapshotValueSN(amountSN, names.Made, "Number");
            AddSnapshotValueSN(amountSN, names.Total, "Number");
        }
    }

    private void ReportDamage(int points)
    {
        if (!eventManager.HasListeners(Enum_Event.Record_Damage))
            return;
        var isAsCard = snapshot!.isRecordDamageAsCard;
        if (isAsCard && owner is Summon summon)
            eventManager.Broadcast(Enum_Event.Record_Damage, points, summon.summonCardId, summon.summonActionDataUniqueId);
        else
            eventManager.Broadcast(
                Enum_Event.Record_Damage, points, isAsCard && snapshot.actionData?.sourceCard is { } card ? card.ca.id : -1, snapshot.actionData?.uniqueId ?? "");
    }
}
