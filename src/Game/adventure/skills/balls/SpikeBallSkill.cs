namespace Adv;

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
