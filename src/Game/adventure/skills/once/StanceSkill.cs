namespace Adv;

/// <summary>The player moves like a marksman.</summary>
public class StanceSkill : AdvSkillBase
{
    public override int skillid => 45;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        p.SetAni("Adv/weapon/spgun_ani");
    }
}
