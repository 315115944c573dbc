namespace Adv;

/// <summary>The player moves like a marksman.</summary>
public class StanceSkill : AdvSkillBase
{
    public override int skillid => 45;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        player.SetAni("Adv/weapon/spgun_ani");
    }
}
