namespace Adv;

/// <summary>More balls.</summary>
public class BallCountSkill : AdvSkillBase
{
    public int plus = 1;

    public override int skillid => 11;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        plus = (int)data.value1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        Mode.meetleCountPlus += plus;
        RenewBalls();
    }
}
