namespace Adv;

/// <summary>Faster balls.</summary>
public class BallSpeedSkill : AdvSkillBase
{
    public float plus = 0.15f;

    public override int skillid => 25;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        plus = (float)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleSpeed += plus;
        RenewBalls();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        Mode.meetleSpeed -= plus;
        plus += (float)ca.level1;
        Cast();
    }
}
