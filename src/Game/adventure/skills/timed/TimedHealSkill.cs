namespace Adv;

/// <summary>Heals at intervals.</summary>
public class TimedHealSkill : AdvSkillBase
{
    private SkillTimer _timer;

    public float percent = 25;
    public float time = 10;

    public override int skillid => 45;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (percent, time) = ((float)data.value1, (float)data.value2);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        master.Heal(percent * master.hpMax);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        percent += (float)ca.level1;
    }

    public override void Update()
    {
        if (isActive && _timer.Passes(time))
            Cast();
    }
}
