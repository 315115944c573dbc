/// <summary>Has a unit do something next.</summary>
public class BuffChangeAction(BuffChangeActionCA ca) : BuffBase(ca)
{
    public new BuffChangeActionCA ca = ca;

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
