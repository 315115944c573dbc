namespace Adv;

/// <summary>Shows its effect on the nearest foe, from time to time and whenever the player is hit.</summary>
public class NearestEffectSkill : AdvSkillBase
{
    private SkillTimer _timer;
    private float _wait;

    public float time = 3;

    public override int skillid => 59;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        time = _wait = (float)data.value1;
    }

    public override void Cast()
    {
        base.Cast();
        if (GameManager.Inst?.GetCloseEnemy(master.Owner.Position, null, GameManager.Sight) is not { } enemy)
            return;
        ShowFX(resId, 0);
        go_fx!.Position = enemy.Owner.Position;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        time -= (int)ca.level1;
    }

    public override void Update()
    {
        if (!_timer.Passes(_wait))
            return;
        _wait = time;
        Cast();
    }
}
