/// <summary>Plays a film over the battle, which stands still; at some of its frames whoever has called it gets buffs.</summary>
public class BuffSkillVideo(BuffSkillVideoCA ca) : BuffSustain(ca)
{
    private int _playFrame;
    private bool _isPlaying;

    public new BuffSkillVideoCA ca => (BuffSkillVideoCA)base.ca;

    private static BattleUI? Hud => Partner.ManagerOrNone<BattleUIManager>()?.battleUI;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (_playFrame, _isPlaying) = (1, true);
        // Without a screen nobody would say that the film is over.
        if (Hud is not { } hud)
        {
            PlayLoopVideo();
            return 0;
        }
        OEF.Instance.AddCantPauseLink(this, CantPauseUpdate);
        OEF.Instance.isEffectPause = true;
        hud.PlaySkillVideo(ca.videoPath, false, false, false, PlayLoopVideo, false, null);
        hud.SkillVideoFade(Math.Max(0, ca.fadeInFrame), 1, 0, null);
        return 0;
    }

    public override void RecyclePrivate()
    {
        Resume();
        base.RecyclePrivate();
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
        foreach (var row in ca.buffList)
            if (row.frame >= _playFrame)
                AddNext(row.buffId.id, owner);
        Resume();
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
        OEF.Instance.Remove(this);
        OEF.Instance.isEffectPause = false;
    }
}

/// <summary>The record of a film.</summary>
public class BuffSkillVideoCA : BuffSustainCA
{
    [Path("视频")] public string videoPath = "";

    /// <summary>By rising frames.</summary>
    [Property("buff列表", Columns = "frame#buffId")] public List<BuffSkillVideoFVO> buffList = [];

    [Path("循环视频")] public string loopVideoPath = "";
    [Property("淡入帧数")] public int fadeInFrame;
    [Property("淡出帧数")] public int fadeOutFrame;
}

/// <summary>A buff that comes with a frame of the film.</summary>
public class BuffSkillVideoFVO
{
    [Property("视频帧")] public int frame;
    [Reference<BuffFactory>("buff")] public FactoryOrder buffId = new();
}
