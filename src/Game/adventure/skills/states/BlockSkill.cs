namespace Adv;

/// <summary>Blocks a share of every hit for a while.</summary>
public class BlockSkill : AdvSkillBase
{
    private SkillTimer timer;
    private bool isReady, isBlocking;

    public float time = 3;
    public int down = 100;
    public float still;

    public override int skillid => 59;

    public override void Init(AdvPlayer p, AdvSkillCardCA data)
    {
        base.Init(p, data);
        time = (float)data.value1;
        down = (int)data.value2;
        still = (float)data.value3;
    }

    public override void Cast()
    {
        if (!isReady)
            return;
        base.Cast();
        ShowFX(resId, 0);
        timer.Restart();
        isBlocking = true;
        Mode.defandPercent = down;
    }

    public override void Cancel()
    {
        base.Cancel();
        isReady = isBlocking = false;
        Mode.defandPercent = 0;
    }

    public override void Upgrade()
    {
        base.Upgrade();
        down += (int)ca.level1;
    }

    public override void Update()
    {
        if (isBlocking)
        {
            if (timer.Passes(still))
                Cancel();
        }
        else if (!isReady)
            isReady = timer.Passes(time);
    }
}
