/// <summary>
/// Plays a film over the paused battle; at some of its frames the buff's owner gets further buffs. All of them are given between the
/// same two frames of the battle, in the same order, however long the film is and whether or not it can be shown.
/// </summary>
public class BuffSkillVideo(BuffSkillVideoCA ca) : BuffSustain(ca)
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    private int _playFrame;
    private bool _isWaiting;
    private bool _isPlaying;

    public new BuffSkillVideoCA ca => (BuffSkillVideoCA)base.ca;

    private static BattleUI? Hud => Partner.ManagerOrNone<BattleUIManager>()?.battleUI;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _isWaiting = true;
        Battle.Steps.Between(Begin);
        return 0;
    }

    public override void RecyclePrivate()
    {
        _isWaiting = false;
        Resume();
        base.RecyclePrivate();
    }

    private void Begin()
    {
        // The buff may have been recycled while it was queued.
        if (!_isWaiting)
            return;
        (_playFrame, _isWaiting, _isPlaying) = (1, false, true);
        // Headless battles play no film, so they need no callback at its end.
        if (Hud is not { } hud)
        {
            PlayLoopVideo();
            return;
        }
        Battle.Steps.Film = this;
        OEF.Instance.AddCantPauseLink(this, CantPauseUpdate);
        OEF.Instance.effectPause.Set(this, true);
        hud.PlaySkillVideo(ca.videoPath, false, false, false, PlayLoopVideo, false, null);
        // A missing film is already over.
        if (_isPlaying)
            hud.SkillVideoFade(Math.Max(0, ca.fadeInFrame), 1, 0, null);
    }

    private void CantPauseUpdate()
    {
        foreach (var row in ca.buffList)
        {
            if (row.frame > _playFrame)
                break;
            if (row.frame == _playFrame)
                AddNext(row.buffId.id, owner);
        }
        _playFrame++;
    }

    private void PlayLoopVideo()
    {
        if (!_isPlaying)
            return;
        try
        {
            foreach (var row in ca.buffList)
                if (row.frame >= _playFrame)
                    AddNext(row.buffId.id, owner);
        }
        finally
        {
            // After an error the battle must go on, too.
            Resume();
        }
        if (Hud is { } hud)
        {
            if (ca.loopVideoPath != "")
                hud.PlaySkillVideo(ca.loopVideoPath, true, false, false, null, false, null);
            hud.SkillVideoFade(Math.Max(0, ca.fadeOutFrame), 0, 1, hud.CloseSkillVideo);
        }
        Dispel(levelMax, false);
    }

    private void Resume()
    {
        if (!_isPlaying)
            return;
        _isPlaying = false;
        if (Battle.Steps.Film == this)
            Battle.Steps.Film = null;
        OEF.Instance.Remove(this);
        OEF.Instance.effectPause.Set(this, false);
    }
}

/// <summary>The record of a film.</summary>
public class BuffSkillVideoCA : BuffSustainCA
{
    [Path("视频")] public string videoPath = "";

    /// <summary>Sorted by frame.</summary>
    [Property("buff列表", Columns = "frame#buffId")] public List<BuffSkillVideoFVO> buffList = [];

    [Path("循环视频")] public string loopVideoPath = "";
    [Property("淡入帧数")] public int fadeInFrame;
    [Property("淡出帧数")] public int fadeOutFrame;
}

/// <summary>A buff that is given at a frame of the film.</summary>
public class BuffSkillVideoFVO
{
    [Property("视频帧")] public int frame;
    [Reference<BuffFactory>("buff")] public FactoryOrder buffId = new();
}
