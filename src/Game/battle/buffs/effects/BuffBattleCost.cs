/// <summary>Gives energy to its holder's side, or takes it.</summary>
public class BuffBattleCost(BuffBattleCostCA ca) : BuffBase(ca)
{
    public new BuffBattleCostCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var isCustom = ca.costSource == "CustomData";
        // With "CustomData" the value is looked up under customDataTag, otherwise under the
        // source's own name; the flag tells the formula which it was given.
        var askedSN = Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.costSource, ca.costRate_SN, snapshot!, isCustom, target, owner);
        Change(askedSN, target.GetTeamNO());
        OnEnd();
        return 0;
    }

    // Nobody can spend more than there is.
    private void Change(long askedSN, int teamNO)
    {
        var battle = Partner.Manager<BattleControlManager>();
        var heldSN = battle.GetCurAllCostSN(teamNO);
        var isSpent = askedSN < 1;
        // Holding 300 of 1000, a request of 900 gives 700, or the full 900 with bMore; a request
        // of -500 takes 300. Here a cost is a positive amount, and its sign returns only in
        // AddCost.
        var changeSN = isSpent ? Math.Min(heldSN, -askedSN) : ca.bMore ? askedSN : Math.Min(askedSN, battle.GetMaxCostSN(teamNO) - heldSN);
        if (ca.isRecord)
            eventManager.Broadcast(Enum_Event.Record_CostUse, SafeMath.SafeNumberToInt(-changeSN));
        snapshot!.AddAttributeBase(changeSN, "SpendCost", "Number");
        battle.AddCost(isSpent ? -changeSN : changeSN, ca.bMore, teamNO, true);
    }
}
