namespace Adv;

/// <summary>Blows heal the player.</summary>
public class MeleeHealSkill : ChanceSkill
{
    public int heal = 3;

    public override int skillid => 21;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        heal = (int)data.value2;
    }

    public override void Upgrade()
    {
        lv++;
        heal += (int)ca.level1;
    }

    protected override void Strike(Enemy e) => master.Heal(heal);
}
