namespace Adv;

/// <summary>Balls hurt more, by a number.</summary>
public class BallFlatDamageSkill : AdvSkillBase
{
    public int damage;

    public override int skillid => 17;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        damage = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleDamage += damage;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.meetleDamage += (int)ca.level1;
    }
}
