/// <summary>Changes a unit's own energy.</summary>
public class BuffAddEnergy(BuffAddEnergyCA ca) : BuffBase(ca)
{
    public new BuffAddEnergyCA ca => (BuffAddEnergyCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as Unit)?.ChangeEnergy(ca.energySN);
        return 0;
    }
}

/// <summary>The record of a change to a unit's energy.</summary>
public class BuffAddEnergyCA : BuffBaseCA
{
    [Property("能量")] public long energySN;
}

/// <summary>Gives a unit the energy that it regenerates in the given number of frames.</summary>
public class BuffAddEnergyByRevertSpeed(BuffAddEnergyByRevertSpeedCA ca) : BuffBase(ca)
{
    public new BuffAddEnergyByRevertSpeedCA ca => (BuffAddEnergyByRevertSpeedCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit { controller: { } controller } unit)
            unit.ChangeEnergy(SafeMath.Multiplication(controller.ca.energyRestorePerFrameSN, ca.rateSN));
        return 0;
    }
}

/// <summary>The record of energy by regeneration.</summary>
public class BuffAddEnergyByRevertSpeedCA : BuffBaseCA
{
    [Property("倍率")] public long rateSN = 10000;
}

/// <summary>Uses up the energy of its holder's side.</summary>
public class BuffUseAllCost(BuffUseAllCostCA ca) : BuffBase(ca)
{
    public new BuffUseAllCostCA ca => (BuffUseAllCostCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var battle = Partner.Manager<BattleControlManager>();
        var heldSN = battle.GetCurAllCostSN(target.GetTeamNO());
        if (ca.isRecord)
            eventManager.Broadcast(Enum_Event.Record_CostUse, SafeMath.SafeNumberToInt(heldSN));
        battle.AddCost(-heldSN, false, target.GetTeamNO(), false);
        AddSnapshotValueSN(heldSN, "SpendCost", "Number");
        return 0;
    }
}

/// <summary>The record of a buff that uses up all energy.</summary>
public class BuffUseAllCostCA : BuffBaseCA
{
    [Property("记录")] public bool isRecord;
}

/// <summary>Adds the running action to the chain, which other cards trigger.</summary>
public class BuffAddChain(BuffAddChainCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (action is not null && owner is not null && snapshot!.skillId > 0)
            Partner.Manager<BattleControlManager>().AddChainPoint(
                Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(snapshot.skillId), snapshot.skillLv, action.ca.id, owner);
        return 0;
    }
}

/// <summary>The record of an action in the chain.</summary>
public class BuffAddChainCA : BuffBaseCA;
