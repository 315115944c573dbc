namespace Adv;

/// <summary>Plain balls.</summary>
public class BallSkill : OrbitSkill
{
    public override int skillid => 2;
}
