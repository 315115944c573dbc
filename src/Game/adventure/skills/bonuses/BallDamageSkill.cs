namespace Adv;

/// <summary>Balls hurt more, by a share.</summary>
public class BallDamageSkill : AdvSkillBase
{
    public float damagePlus = 15;

    public override int skillid => 25;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        damagePlus = (float)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleDamagePlus += damagePlus;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.meetleDamagePlus -= damagePlus;
        damagePlus += (int)ca.level1;
        Cast();
    }
}
