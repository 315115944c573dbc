/// <summary>Makes cards of a skill.</summary>
public class BuffCreateCard(BuffCreateCardCA ca) : BuffCreateCardBase(ca)
{
    public new BuffCreateCardCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        DealCard(snapshot!.skillLv, ca.drawCardId.GetCA<SkillActiveCA>());
        return 0;
    }
}
