/// <summary>One part of an action: an animation with what happens, is seen and is heard at its frames.</summary>
public partial class UnitState(UnitStateCA ca) : Product(ca)
{
    public UnitAction? action;

    /// <summary>The view has yet to start the animation.</summary>
    public bool bPlayAni;

    private Unit? _owner;
    private int _actionLevel;

    public new UnitStateCA ca => (UnitStateCA)base.ca;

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

/// <summary>The record of a state: its animation, and what happens at which frame.</summary>
public class UnitStateCA : CABase
{
    public string actionLevel = nameof(Enum_Unit.ActionLevel.Stand);
    public FactoryOrder viewId = new();
    public string aniName = "";
    public bool isLoop;
    public long aniTime_SN;
    public int totalFrame = 1;
    public string customFrameTag = "";
    public long speed_SN;
    public long speedY_SN;
    public List<StateEventFVO> frameEventList = [];
    public List<StateEventFVO> frameCritEventList = [];
    public bool isOnlyCritEvent;
    public List<StateEffectFVO> effectList = [];
    public List<StateEffectFVO> effectCritList = [];
    public bool isOnlyCritEffect;
    public List<StateSoundFVO> soundList = [];
    public List<StateSoundFVO> soundCritList = [];
    public bool isOnlyCritSound;
    public bool isYChange;
    public List<StateYFVO> offsetYList = [];
    public List<UnitSkelFrameFVO> keyFrameList = [];
    public bool isSetSortingOrder;
    public int sortingOrder;

    /// <summary>Whether a critical run differs from others.</summary>
    internal bool HasCritRows => isOnlyCritEvent || isOnlyCritEffect || isOnlyCritSound || frameCritEventList.Count + effectCritList.Count + soundCritList.Count > 0;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in frameEventList)
            handler.AddId(row.frameEventId);
        foreach (var row in effectList)
            handler.AddId(row.effectId);
        foreach (var row in soundList)
            handler.AddId(row.soundId);
    }
}

/// <summary>What is seen from a frame of a state on.</summary>
public class StateEffectFVO
{
    public long triggerTime_SN;
    public int triggerFrame = 1;
    public FactoryOrder effectId = new();
    public double offsetX;
    public double offsetY;
}

/// <summary>What happens at a frame of a state, and where.</summary>
public class StateEventFVO
{
    public int triggerFrame = 1;
    public long triggerTime_SN;
    public FactoryOrder frameEventId = new();
    public long x_SN;
    public long y_SN;
    public long wHalf_SN;
    public long hHalf_SN;
}

/// <summary>What is heard from a frame of a state on.</summary>
public class StateSoundFVO
{
    public long triggerTime_SN;
    public int triggerFrame = 1;
    public FactoryOrder soundId = new();
}

/// <summary>How high a unit is lifted from a frame on.</summary>
public class StateYFVO
{
    public int startFrame;
    public long offsetY_SN = 10000;
}

/// <summary>Where the root of a figure is at a frame.</summary>
public class UnitSkelFrameFVO
{
    public int keyFrame;
    public long x_SN;
    public long y_SN;
}
