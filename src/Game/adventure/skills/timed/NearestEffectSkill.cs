namespace Adv;

/// <summary>Shows its effect on the nearest foe, from time to time and whenever the player is hit.</summary>
public class NearestEffectSkill : AdvSkillBase
{
    private const float Sight = 30;

    private float curTime;

    public float time = 3;

    public override int skillid => 59;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        time = curTime = (float)data.value1;
    }

    public override void Cast()
    {
        base.Cast();
        if (GameManager.Inst?.GetCloseEnemy(master.Owner.Position, null, Sight) is not { } enemy)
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
        curTime -= Clock.Delta;
        if (curTime >= 0)
            return;
        curTime = time;
        Cast();
    }
}
