/// <summary>Changes for a whole side what certain cards cost.</summary>
public class BuffSetSkillCost(BuffSetSkillCostCA ca) : BuffBase(ca)
{
    public new BuffSetSkillCostCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var row in ca.adjustCostList)
            Partner.Manager<BattleControlManager>().AddAdjustCostDic(row.cardId.id, row.cost_SN, target.GetTeamNO());
        return 0;
    }
}
