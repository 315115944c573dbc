namespace Adv;

/// <summary>A ball of lightning.</summary>
public class ShockBallSkill : OrbitSkill
{
    public override int skillid => 44;

    protected override enBuffType Buff => enBuffType.ele_fire;

    protected override int FirstAngle => 45;

    // Its card only says how high it flies.
    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        (master, ca, resId) = (p, data, data.resUrl.id);
        (count, damage, height) = (1, 10, (float)data.value3);
        Cast();
    }
}
