namespace Adv;

/// <summary>Times as many balls.</summary>
public class BallMultiplySkill : CountSkill
{
    public override int skillid => 32;

    protected override void Apply(int number)
    {
        Mode.meetleDouble = number;
        RenewBalls();
    }
}
