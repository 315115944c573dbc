namespace Adv;

/// <summary>Balls of ice.</summary>
public class FrostBallSkill : OrbitSkill
{
    public override int skillid => 30;

    protected override enBuffType Buff => enBuffType.freeze;

    protected override int FirstAngle => 90;
}
