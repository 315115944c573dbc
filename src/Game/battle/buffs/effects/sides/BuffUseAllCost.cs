/// <summary>Empties the glass of the holder's side.</summary>
public class BuffUseAllCost(BuffUseAllCostCA ca) : BuffBase(ca)
{
    public new BuffUseAllCostCA ca = ca;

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
