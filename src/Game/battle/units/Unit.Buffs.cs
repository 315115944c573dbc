public partial class Unit
{
    public int AddBuff(BuffBase buff)
    {
        if (!isAlive || !buff.CheckCanAddBuff(this))
        {
            buff.Recycle();
            return isAlive ? 0 : -1;
        }
        return buffSystem.AddBuff(buff);
    }

    void IBuffSystem.Announce(BuffBase buff)
    {
        if (buff is BuffSustain lasting)
            Events.Broadcast(Enum_Event.SetSpecialEffect, lasting.effectType, true);
        Events.Broadcast(Enum_Event.ResetSustain, buff.ca.id);
    }

    /// <summary>Gives the unit a buff, with the unit as its owner.</summary>
    public void AddBuff(int buffId)
    {
        if (buffId < 1)
            return;
        var snapshot = CopySnapshot(hasParameters: true);
        if (Buffs.Produce(buffId, this, snapshot, null, this, GetUnitOffsetPosition(), false, ca.id, sid) is { } buff)
            AddBuff(buff);
        snapshot.Recycle();
    }

    public void UpdateBuff() => buffSystem.UpdateBuff();

    public int DispelAll() => buffSystem.DispelAll();

    public int Dispel() => buffSystem.Dispel();

    public int Dispel(int buffId, int dispelTime, bool isTriggerDispelEffect) => buffSystem.Dispel(buffId, dispelTime, isTriggerDispelEffect);

    public int Dispel(string specialEffect, int dispelTime) => buffSystem.Dispel(specialEffect, dispelTime, false);

    /// <summary>Removes levels from the buff of a group. For units this always triggers the effects of a dispel.</summary>
    public int DispelByBuffType(int buffTypeId, int dispelTime, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBuffType(buffTypeId, dispelTime, true);

    public int DispelByBaseEffect(string baseEffect, bool isIncludeCantDispel, bool isTriggerDispelEffect) =>
        buffSystem.DispelByBaseEffect(baseEffect, isIncludeCantDispel, isTriggerDispelEffect);

    public void BeforeAddBuff(BuffSustain buff)
    {
        if (buff.effectType == "StaggerBar")
            SetStaggerBar((BuffSustainWithValue)buff);
        else if (buff is BuffAdditionalAttack attack)
            attack.ChangeAttacks(property.snapshot, true);
    }

    public void BeforeRemoveBuff(BuffSustain buff)
    {
        // A bar that has replaced this one stays.
        if (buff == property.energyBuff)
            SetStaggerBar(null);
        else if (buff is BuffAdditionalAttack attack)
            attack.ChangeAttacks(property.snapshot, false);
        else if (buff.effectType == "Stun" && !IsStun() && isAlive)
            ChangeAction(Enum_Unit.BaseAction.Stand, true);
        else if (buff.effectType == "Shield" && !Holds("Shield"))
            Events.Broadcast(Enum_Event.LoseShield, this);
        Events.Broadcast(Enum_Event.SetSpecialEffect, buff.effectType, false);
    }

    /// <summary>Ends the buffs that last for one fight.</summary>
    public void DispelBuffFightEnd()
    {
        foreach (var buff in new BuffWalk(buffSystem.GetBuffLink(), isLiveOnly: true))
            if (buff.ca.isDispelFightEnd)
                buff.Dispel(buff.levelMax, true);
    }

    /// <summary>Changes the energy for skills, if the unit uses it.</summary>
    public void ChangeEnergy(long energySN)
    {
        if (controller is not { ca.isUseEnergy: true } || Holds("BanCharge"))
            return;
        var valueSN = Math.Min(property.GetValueSN("Energy") + energySN, Property.GetDefaultMaxValueSN("Energy"));
        SetNumber("Energy", Math.Max(valueSN, Property.GetDefaultMinValueSN("Energy")));
    }

    /// <summary>The change that buffs make to the cost of this unit's cards.</summary>
    public long GetCostOffsetSN(Card card)
    {
        var offsetSN = 0L;
        foreach (BuffImprison buff in All("Imprison"))
            if (buff.Compare(card))
                offsetSN += buff.costSN;
        return offsetSN;
    }

    /// <summary>Whether the unit has at least one of the tags ("Or"), all of them ("And") or none ("Wrong").</summary>
    public bool TagFilter(List<UnitTagFVO>? targetTagList, string compareType) => CompareTool.CheckUnitTag(targetTagList, ca.tagList, compareType);

    /// <summary>Scales a new unit's attributes to its level.</summary>
    public void SetPowerRate(long atkRateSN, long defRateSN, long hpRateSN)
    {
        (levelAtkRateSN, levelDefRateSN, levelHpRateSN) = (atkRateSN, defRateSN, hpRateSN);
        property.SetPowerRate(atkRateSN, defRateSN, hpRateSN, ca);
    }

    private bool Holds(string effectType) => buffSystem.Holds(effectType);

    /// <summary>The buffs of an effect type, including those that have ended in this frame.</summary>
    private BuffWalk All(string effectType) => buffSystem.All(effectType);

    private BuffWalk Live(string effectType) => buffSystem.All(effectType, isLiveOnly: true);

    private void SetStaggerBar(BuffSustainWithValue? bar)
    {
        view?.SetDelayBarActive(bar is not null);
        property.energyBuff = bar;
    }

    /// <summary>A snapshot for a buff outside any action, with or without the parameters for all skills.</summary>
    private protected Snapshot CopySnapshot(bool hasParameters)
    {
        var snapshot = Snapshots.NewSnapshot();
        snapshot.Clone(property.snapshot, true);
        snapshot.actionData = Snapshots.NewActionData();
        if (hasParameters)
            snapshot.actionData.SetSkillParamSN(property.GetSkillParam(-1));
        return snapshot;
    }
}
