/// <summary>A card costs again what its record says.</summary>
public class BuffRestoreSkillCost(BuffRestoreSkillCostCA ca) : BuffBase(ca)
{
    public new BuffRestoreSkillCostCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.RemoveAdjustCostDic(ca.cardId.id);
        return 0;
    }
}
