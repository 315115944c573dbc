/// <summary>Creates cards of a skill.</summary>
public class BuffCreateCard(BuffCreateCardCA ca) : BuffCreateCardBase(ca)
{
    public new BuffCreateCardCA ca => (BuffCreateCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        DealCard(snapshot!.skillLv, ca.drawCardId.GetCA<SkillActiveCA>());
        return 0;
    }
}

/// <summary>The record of a skill whose cards are created.</summary>
public class BuffCreateCardCA : BuffCreateCardBaseCA
{
    [Reference<SkillFactory>("技能")] public FactoryOrder drawCardId = new();
}
