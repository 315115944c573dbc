namespace Adv;

/// <summary>Foes lose sight of the player for long.</summary>
public class StealthSkill : AdvSkillBase
{
    private SkillTimer _timer;
    private bool _isHidden;

    public float time = 15;
    public int cnt;

    public override int skillid => 28;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (time, lv, isActive) = ((float)data.value1, 1, false);
        Cast();
    }

    public override void Cast()
    {
        if (isActive)
            return;
        base.Cast();
        _timer.Restart();
        _isHidden = true;
        Mode.Hiders.Set(this, true);
    }

    public override void Cancel()
    {
        base.Cancel();
        _isHidden = false;
        if (--cnt <= 0)
            UseUp();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        isActive = false;
        cnt++;
        Cast();
    }

    public override void Update()
    {
        if (_isHidden && _timer.Passes(time))
            Cancel();
    }
}
