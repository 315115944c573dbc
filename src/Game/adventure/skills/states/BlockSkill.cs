namespace Adv;

/// <summary>Blocks hits for a while.</summary>
public class BlockSkill : AdvSkillBase
{
    private SkillTimer _timer;
    private bool _isReady, _isBlocking;

    /// <summary>The seconds between two blocks.</summary>
    public float time = 3;

    /// <summary>The blocked share of a hit: 1 and more blocks all of it.</summary>
    public int down = 100;

    /// <summary>How many seconds a block lasts.</summary>
    public float still;

    public override int skillid => 59;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        time = (float)data.value1;
        down = (int)data.value2;
        still = (float)data.value3;
    }

    public override void Cast()
    {
        if (!_isReady)
            return;
        base.Cast();
        CloseFX();
        ShowFX(resId, 0);
        _timer.Restart();
        // Further hits don't prolong the block, or a crowd could never hurt the player.
        (_isReady, _isBlocking) = (false, true);
        Mode.defandPercent = down;
    }

    public override void Cancel()
    {
        base.Cancel();
        _isReady = _isBlocking = false;
        Mode.defandPercent = 0;
        CloseFX();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        down += (int)ca.level1;
    }

    public override void Update()
    {
        if (_isBlocking)
        {
            if (_timer.Passes(still))
                Cancel();
        }
        else if (!_isReady)
            _isReady = _timer.Passes(time);
    }
}
