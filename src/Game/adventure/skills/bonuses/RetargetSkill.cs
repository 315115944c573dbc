namespace Adv;

/// <summary>Bullets go on to the next foe.</summary>
public class RetargetSkill : CountSkill
{
    public override int skillid => 6;

    protected override void Apply(int number) => Mode.maxResearch = number;
}
