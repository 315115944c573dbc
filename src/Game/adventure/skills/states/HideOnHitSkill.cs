namespace Adv;

/// <summary>After a hit foes lose sight of the player for a moment.</summary>
public class HideOnHitSkill : AdvSkillBase
{
    private SkillTimer _timer;

    public float time = 1;

    public override int skillid => 42;

    public override void Cast(Enemy enemy)
    {
        base.Cast(enemy);
        Mode.Hiders.Set(this, true);
    }

    public override void Update()
    {
        if (isActive && _timer.Passes(time))
            Cancel();
    }
}
