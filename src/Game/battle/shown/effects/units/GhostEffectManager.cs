/// <summary>Makes afterimages fade faster when there are many.</summary>
public class GhostEffectManager : ManagerBase
{
    private readonly List<GhostEffect> _ghosts = [];
    private int _curLevel = 1;

    public override void Init()
    {
        base.Init();
        _curLevel = 1;
    }

    public override void Destroy()
    {
        _ghosts.Clear();
        base.Destroy();
    }

    public void Reg(GhostEffect ghost)
    {
        _ghosts.Add(ghost);
        var setting = GameSetting.Instance;
        var level = _ghosts.Count > setting.GhostEffectLimitHigh ? 3 : _ghosts.Count > setting.GhostEffectLimitLow ? 2 : 1;
        if (level != _curLevel)
            Accelerate(level);
    }

    /// <summary>The remaining ones keep their speed until another one is registered.</summary>
    public void UnReg(GhostEffect ghost) => _ghosts.Remove(ghost);

    public void Accelerate(int level)
    {
        _curLevel = level;
        foreach (var ghost in _ghosts)
            ghost.SetMultiple(level);
    }
}
