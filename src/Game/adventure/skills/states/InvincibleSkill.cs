namespace Adv;

/// <summary>Nothing hurts the player for a moment.</summary>
public class InvincibleSkill : AdvSkillBase
{
    private SkillTimer _timer;

    public float time = 1;

    public override int skillid => 53;

    public override void Cast(Enemy enemy)
    {
        base.Cast(enemy);
        Mode.Guards.Set(this, true);
    }

    public override void Cancel()
    {
        base.Cancel();
        UseUp();
    }

    public override void Update()
    {
        if (isActive && _timer.Passes(time))
            Cancel();
    }
}
