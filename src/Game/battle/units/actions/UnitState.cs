/// <summary>One part of an action: an animation with what happens, is seen and is heard at its frames.</summary>
public partial class UnitState : Product
{
    public new UnitStateCA ca = null!;
    public UnitAction? action;

    /// <summary>The view has yet to start the animation.</summary>
    public bool bPlayAni;

    private Unit? _owner;
    private int _actionLevel;

    public UnitState(UnitStateCA ca) : base(ca) { }

    public Unit? owner
    {
        get => _owner;
        set
        {
            _owner = value;
            foreach (var entry in _frameEventList)
                entry.frameEvent.owner = value;
        }
    }

    public override void Init()
    {
        base.Init();
        ca = (UnitStateCA)base.ca;
        _actionLevel = (int)Enum.Parse<Enum_Unit.ActionLevel>(ca.actionLevel);
        InitEvents();
        _zeroBonePos = [];
    }

    public override void InitParams()
    {
        base.InitParams();
        _currentEventIndex = _currentEffectIndex = _currentSoundIndex = 0;
        lastGetOffsetFrame = 0;
        lastXRt_SN = lastYRt_SN = 0;
        bPlayAni = true;
    }

    public override void Destroy()
    {
        base.Destroy();
        _owner = null;
        RecycleEvents();
        _zeroBonePos.Clear();
    }

    /// <summary>How important the state is while it runs.</summary>
    public virtual int GetActionLevel() => _actionLevel;

    public void SetAction(UnitAction? action) => this.action = action;

    /// <summary>The state's length; a value of the action can replace the record's.</summary>
    public int GetTotalFrame()
    {
        if (ca.customFrameTag == "" || action?.snapshot is not { } snapshot)
            return ca.totalFrame;
        var frames = SafeMath.SafeNumberToInt(snapshot.GetValueSN(ca.customFrameTag, true));
        return frames >= 1 ? frames : ca.totalFrame;
    }

    public bool IsFinish(int frame) => GetTotalFrame() < frame;

    public long GetSpeedSN(int frame) => ca.speed_SN;
}
