namespace Adv;

/// <summary>Blows may heal a share of the player's health.</summary>
public class HealOnHitSkill : AdvSkillBase
{
    public float heal = 3;
    public int rate = 30;

    public override int skillid => 15;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        (heal, rate) = ((float)data.value1, (int)data.value2);
    }

    public override void Cast()
    {
        if (!Roll(rate))
            return;
        base.Cast();
        master.Heal(MathF.Ceiling(heal * master.hpMax));
    }

    public override void Upgrade()
    {
        base.Upgrade();
        heal += (float)ca.level1;
    }
}
