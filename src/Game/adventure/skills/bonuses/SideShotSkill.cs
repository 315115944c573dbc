namespace Adv;

/// <summary>Shots fan out.</summary>
public class SideShotSkill : CountSkill
{
    public override int skillid => 7;

    protected override void Apply(int number) => master.sideCnt = number;
}
