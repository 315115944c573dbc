namespace Adv;

/// <summary>Bullets pierce everything.</summary>
public class PierceSkill : AdvSkillBase
{
    private const int Everything = 1000;

    public float throughtDown;

    public override int skillid => 27;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        throughtDown = (float)data.level1;
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        (Mode.throughTime, Mode.throughtDown) = (Everything, throughtDown);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        throughtDown -= (float)ca.level1;
        Cast();
    }
}
