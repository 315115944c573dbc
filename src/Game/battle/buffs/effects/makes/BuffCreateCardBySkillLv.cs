/// <summary>Creates cards with the level of one of its holder's skills.</summary>
public class BuffCreateCardBySkillLv(BuffCreateCardBySkillLvCA ca) : BuffCreateCard(ca)
{
    public new BuffCreateCardBySkillLvCA ca => (BuffCreateCardBySkillLvCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        this.target = target;
        DealCard(target is Player player ? player.property.GetSkillLv(Player.PlaceOf(ca.skillSelect) + 1) : 0, ca.drawCardId.GetCA<SkillActiveCA>());
        return 0;
    }
}

/// <summary>The record of cards with the level of a skill.</summary>
public class BuffCreateCardBySkillLvCA : BuffCreateCardCA
{
    [Choice<Enum_Buff.SkillSelect>("技能选择")] public string skillSelect = nameof(Enum_Buff.SkillSelect.Default);
}
