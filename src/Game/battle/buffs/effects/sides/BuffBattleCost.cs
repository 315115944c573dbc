/// <summary>Adds or removes energy of the holder's side.</summary>
public class BuffBattleCost(BuffBattleCostCA ca) : BuffBase(ca)
{
    public new BuffBattleCostCA ca => (BuffBattleCostCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var battle = Partner.Manager<BattleControlManager>();
        var side = target.GetTeamNO();
        var amountSN = Formula.GetValueSN(ca.costSource, ca.customDataTag, ca.costRate_SN, snapshot!, target, owner);
        var heldSN = battle.GetCurAllCostSN(side);
        var isSpent = amountSN < 1;
        var changeSN = isSpent ? Math.Min(heldSN, -amountSN) : ca.bMore ? amountSN : Math.Min(amountSN, Math.Max(0, battle.GetMaxCostSN(side) - heldSN));
        if (ca.isRecord)
            eventManager.Broadcast(Enum_Event.Record_CostUse, SafeMath.SafeNumberToInt(-changeSN));
        snapshot!.AddAttributeBase(changeSN, "SpendCost", "Number");
        battle.AddCost(isSpent ? -changeSN : changeSN, ca.bMore, side, true);
        return 0;
    }
}

/// <summary>The record of a change to a side's energy.</summary>
public class BuffBattleCostCA : BuffBaseCA
{
    [Choice<Enum_Buff.DamageSource>("费用来源")] public string costSource = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("费用倍率")] public long costRate_SN = 10000;

    /// <summary>The energy may exceed its maximum.</summary>
    [Property("可以超过上限")] public bool bMore;

    [Property("记录")] public bool isRecord;
}
