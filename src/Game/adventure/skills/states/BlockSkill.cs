namespace Adv;

/// <summary>Blocks a share of every hit for a while.</summary>
public class BlockSkill : AdvSkillBase
{
    private float curTime, curStill;

    public float time = 3;
    public int down = 100;
    public float still;

    public override int skillid => 59;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        time = (float)data.value1;
        curTime = (float)data.value1;
        down = (int)data.value2;
        still = (float)data.value3;
    }

    public override void Cast(Enemy e)
    {
        if (curTime > 0)
            return;
        base.Cast(e);
        ShowFX(resId, 0);
        (curStill, Mode.defandPercent) = (still, down);
    }

    public override void Cancel()
    {
        base.Cancel();
        (Mode.defandPercent, curTime) = (0, time);
    }

    public override void Upgrade()
    {
        base.Upgrade();
        down += (int)ca.level1;
    }

    public override void Update()
    {
        if (curStill <= 0)
        {
            curTime -= Clock.Delta;
            return;
        }
        curStill -= Clock.Delta;
        if (curStill <= 0)
            Cancel();
    }
}
