/// <summary>One part of an action: an animation with its events, effects and sounds.</summary>
public partial class UnitState(UnitStateCA ca) : Product(ca)
{
    public UnitAction? action;

    /// <summary>The view still has to start the animation.</summary>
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
        _rootPositions = [];
    }

    public override void InitParams()
    {
        base.InitParams();
        _currentEventIndex = _currentEffectIndex = _currentSoundIndex = 0;
        _lastGetOffsetFrame = 0;
        _lastX_SN = _lastY_SN = 0;
        bPlayAni = true;
    }

    public override void Destroy()
    {
        base.Destroy();
        _owner = null;
        RecycleEvents();
        _rootPositions.Clear();
    }

    /// <summary>The level of the state while it runs.</summary>
    public virtual int GetActionLevel() => _actionLevel;

    public void SetAction(UnitAction? action) => this.action = action;

    /// <summary>The state's duration; a value of the action can override the record's.</summary>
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

/// <summary>The record of a state: its animation, and its events, effects and sounds by frame.</summary>
public class UnitStateCA : CABase
{
    [Choice<Enum_Unit.ActionLevel>("动作等级")] public string actionLevel = nameof(Enum_Unit.ActionLevel.Stand);
    [Reference<UnitViewFactory>("视图")] public FactoryOrder viewId = new();

    [Choice("动画名称", "", For = UnitStateFactory.OfFigures)]
    [Property("动画名称", For = UnitStateFactory.Spatial)]
    public string aniName = "";

    [Property("是否循环")] public bool isLoop;
    [Obsolete("use totalFrame"), Property("动画时长")] public long aniTime_SN;
    [Property("动画帧数")] public int totalFrame = 1;
    [Property("自定义帧数来源")] public string customFrameTag = "";

    [WithoutField("改过动画帧数", "frameChanged", Enum_System.PropertyType.Bool)]
    [Heading("事件")]
    [Summary(typeof(UnitStateFactory), nameof(UnitStateFactory.ShowDetail))]
    [Property("事件列表")] public List<StateEventFVO> frameEventList = [];

    [RegisteredByScripts] public List<StateEventFVO> frameCritEventList = [];
    [RegisteredByScripts] public bool isOnlyCritEvent;

    [Summary(typeof(UnitStateFactory), nameof(UnitStateFactory.EffectShowDetail))]
    [Property("特效列表")] public List<StateEffectFVO> effectList = [];

    [RegisteredByScripts] public List<StateEffectFVO> effectCritList = [];
    [RegisteredByScripts] public bool isOnlyCritEffect;

    [Summary(typeof(UnitStateFactory), nameof(UnitStateFactory.SoundDetail))]
    [Property("音效列表")] public List<StateSoundFVO> soundList = [];

    [RegisteredByScripts] public List<StateSoundFVO> soundCritList = [];
    [RegisteredByScripts] public bool isOnlyCritSound;
    [Property("有Y轴位移")] public bool isYChange;

    [Summary(typeof(UnitStateFactory), nameof(UnitStateFactory.StateYShowDetail))]
    [Property("Y轴偏移")] public List<StateYFVO> offsetYList = [];

    [Property("移动速度")] public long speed_SN;
    [Obsolete, Property("Y轴移动速度|飞行单位有效")] public long speedY_SN;
    [ByFactory] public List<UnitSkelFrameFVO> keyFrameList = [];

    [Heading("设置显示层级")]
    [Property("设置显示层级")] public bool isSetSortingOrder;

    [Property("显示层级")] public int sortingOrder;

    /// <summary>Whether a critical run differs from a normal one.</summary>
    internal bool HasCritRows => isOnlyCritEvent || isOnlyCritEffect || isOnlyCritSound || frameCritEventList.Count + effectCritList.Count + soundCritList.Count > 0;
}

/// <summary>An effect that starts at a frame of a state.</summary>
public class StateEffectFVO
{
    [Obsolete("use triggerFrame"), Property("触发时间", IsDarken = true)] public long triggerTime_SN;
    [Property("触发帧数")] public int triggerFrame = 1;
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();
    [Property("x偏移")] public double offsetX;
    [Property("y偏移")] public double offsetY;
}

/// <summary>An event at a frame of a state, and its place.</summary>
public class StateEventFVO
{
    [Obsolete("use triggerFrame"), Property("触发时间", IsDarken = true)] public long triggerTime_SN;
    [Property("触发帧数")] public int triggerFrame = 1;
    [Reference<FrameEventFactory>("帧事件")] public FactoryOrder frameEventId = new();
    [Property("x轴偏移")] public long x_SN;
    [Property("y轴偏移")] public long y_SN;
    [Property("1/2宽度")] public long wHalf_SN;
    [Property("1/2高度")] public long hHalf_SN;
}

/// <summary>A sound that starts at a frame of a state.</summary>
public class StateSoundFVO
{
    [Obsolete("use triggerFrame"), Property("触发时间", IsDarken = true)] public long triggerTime_SN;
    [Property("触发帧数")] public int triggerFrame = 1;
    [Reference<SoundFactory>("音效")] public FactoryOrder soundId = new();
}

/// <summary>The height of a unit from a frame on.</summary>
public class StateYFVO
{
    [Property("触发时间")] public int startFrame;
    [Property("触发帧数")] public long offsetY_SN = 10000;
}

/// <summary>The position of a skeleton's root at a frame.</summary>
[ByFactory]
public class UnitSkelFrameFVO
{
    public int keyFrame;
    public long x_SN;
    public long y_SN;
}
