namespace Adv;

/// <summary>Larger balls in a wider circle.</summary>
public class BallSizeSkill : AdvSkillBase
{
    public float size = 1.2f;
    public float range = 1.2f;

    public override int skillid => 19;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        (size, range) = ((float)data.value1, (float)data.value2);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        (Mode.meetleSize, Mode.meetleRange) = (size, range);
        RenewBalls();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        size += lv * (float)ca.level1;
        Cast();
    }
}
