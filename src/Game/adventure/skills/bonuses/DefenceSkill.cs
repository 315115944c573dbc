namespace Adv;

/// <summary>Every hit costs the player less.</summary>
public class DefenceSkill : CountSkill
{
    public override int skillid => 31;

    protected override void Apply(int number) => Mode.defand = number;
}
