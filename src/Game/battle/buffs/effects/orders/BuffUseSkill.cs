/// <summary>Makes a member of the crew use a skill immediately.</summary>
public class BuffUseSkill(BuffUseSkillCA ca) : BuffBase(ca)
{
    public new BuffUseSkillCA ca => (BuffUseSkillCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Player player || owner?.controller is not CardController controller
            || player.SkillOf(ca.skillSelect)?.GetCA<SkillActiveCA>() is not { } skill || skill.cardID.GetCA<CardCA>() is not { actionId.id: > 0 } card)
            return 0;
        var next = player.GetAction(card.actionId.id);
        if (snapshot!.actionData is { } data)
        {
            data.SetSkillParamSN(player.property.GetSkillParam(skill.id));
            next.actionData!.CloneCustomPropertyDic(data.customPropertyDic);
        }
        if (ca.buffId.id > 0)
            next.startBuffs.Add(new(ca.buffId.id, 1));
        next.SetIsSkill(true);
        var aim = snapshot.target ?? snapshot.targetList.FirstOrDefault();
        var isListed = snapshot.target is null && aim is not null;
        controller.SetAction(
            next, skill, player.property.GetSkillLv(Player.PlaceOf(ca.skillSelect) + 1), aim, isListed ? aim!.x_SN : snapshot.targetX_SN, isListed ? aim!.y_SN : snapshot.targetY_SN,
            isListed ? aim!.z_SN : snapshot.targetZ_SN, true, -1);
        return 0;
    }
}

/// <summary>The record of a skill that is used immediately.</summary>
public class BuffUseSkillCA : BuffBaseCA
{
    [Choice<Enum_Buff.SkillSelect>("技能选择")] public string skillSelect = nameof(Enum_Buff.SkillSelect.Default);
    [Reference<BuffFactory>("动作开始buff")] public FactoryOrder buffId = new();
}
