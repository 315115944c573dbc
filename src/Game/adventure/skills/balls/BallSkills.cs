namespace Adv;

/// <summary>Plain balls.</summary>
public class BallSkill : OrbitSkill
{
    public override int skillid => 2;
}

/// <summary>Balls of ice.</summary>
public class FrostBallSkill : OrbitSkill
{
    public override int skillid => 30;

    protected override enBuffType Buff => enBuffType.freeze;

    protected override int FirstAngle => 90;
}

/// <summary>A ball of lightning.</summary>
public class ShockBallSkill : OrbitSkill
{
    public override int skillid => 44;

    protected override enBuffType Buff => enBuffType.ele_fire;

    protected override int FirstAngle => 45;

    // Its card sets only the height.
    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        (master, ca, resId) = (player, data, data.resUrl.id);
        (count, damage, height) = (1, 10, (float)data.value3);
        Cast();
    }
}

/// <summary>Balls with spikes; there are more of them with each level.</summary>
public class SpikeBallSkill : OrbitSkill
{
    public override int skillid => 37;

    protected override float BallDamage => Mode.meetleDamage + base.BallDamage;

    public override void Upgrade()
    {
        lv++;
        count += (int)ca.level1;
    }

    protected override Collider ColliderOf(SceneObject ball) =>
        ball.Parent!.GetBelow<Collider>(includeInactive: true) ?? throw new InvalidDataException($"{ball.Parent.Name} has no collider.");
}
