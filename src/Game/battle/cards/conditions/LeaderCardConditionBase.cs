/// <summary>A condition that charges the leader's card: it counts events, and calls back when there are enough.</summary>
public class LeaderCardConditionBase(LeaderCardConditionBaseCA ca) : Product(ca)
{
    protected static EventManager _eventManager => Partner.Manager<EventManager>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();

    /// <summary>The frames between two calls of <see cref="UpdatePrivate"/>.</summary>
    private const int UpdateInterval = 10;

    public bool isFinished;
    public TeamData? teamData;

    private Action<bool>? _finishCallBack;
    private int _updateIntervalIndex;
    private int _startFrame;

    private bool _isProgressing;

    public new LeaderCardConditionBaseCA ca => (LeaderCardConditionBaseCA)base.ca;

    /// <summary>It may exceed the maximum or be negative.</summary>
    public int Progress { get; private set; }

    /// <summary>Whether each second adds a point, too.</summary>
    protected virtual bool IsTimed => false;

    /// <summary>The unit that the leader's card belongs to.</summary>
    protected Unit? Leader => teamData?.cardSystem.leaderCard?.card?.owner;

    public override void InitParams()
    {
        base.InitParams();
        _isProgressing = isFinished = false;
        teamData = null;
        _updateIntervalIndex = UpdateInterval;
        AddListener();
        _eventManager.AddListener<int, int>(Enum_Event.LeaderAddProcessById, BuffAddProgress);
        if (IsTimed)
            OEF.Instance.Add(this, CountSecond);
    }

    /// <summary>Starts to count from zero.</summary>
    public void Start(Action<bool> finishCallBack)
    {
        isFinished = false;
        _finishCallBack = finishCallBack;
        _isProgressing = true;
        InitProgress();
    }

    public void Update()
    {
        if (!Battle.Steps.IsMoving || --_updateIntervalIndex > 0)
            return;
        UpdatePrivate();
        _updateIntervalIndex = UpdateInterval;
    }

    public virtual void UpdatePrivate() { }

    public virtual void AddListener() { }

    public void RemoveListener() => _eventManager.RemoveListenersOf(this);

    public virtual void InitProgress()
    {
        Progress = 0;
        _startFrame = Battle.GetBattleFrame();
    }

    public float GetProgressPercent() => ca.progressMax > 0 ? (float)Progress / ca.progressMax : isFinished ? 1 : 0;

    /// <summary>Adds progress from a buff: to the conditions of one record, or to all if the id is negative.</summary>
    public void BuffAddProgress(int leaderId, int progress)
    {
        if (leaderId < 0 || leaderId == ca.id)
            AddProgress(progress);
    }

    public void OrderSetProgress(int progress) => SetProgress(progress);

    /// <summary>Despite its name, true enables progress.</summary>
    public void BuffBanProgressing(bool isProgressing) => _isProgressing = isProgressing;

    protected void AddProgress(int amount)
    {
        if (!_isProgressing)
            return;
        Progress += amount;
        if (Progress >= ca.progressMax)
            Finish(true);
    }

    protected void SetProgress(int progress)
    {
        if (!_isProgressing)
            return;
        Progress = progress;
        Finish(progress >= ca.progressMax);
    }

    protected void Finish(bool isFinish)
    {
        isFinished = isFinish;
        _finishCallBack?.Invoke(isFinish);
        _eventManager.Broadcast(Enum_Event.LeaderChargeOver, isFinish);
    }

    /// <summary>Whether a unit matches an <see cref="Enum_Unit.TargetType"/>.</summary>
    protected bool CheckUnitSide(string targetType, Unit unit) => TargetFilter.Includes(targetType, unit, teamData?.team, Leader, aimed: null);

    private void CountSecond()
    {
        var frame = Battle.GetBattleFrame();
        if (frame - _startFrame <= GameSetting.Instance.fps)
            return;
        _startFrame = frame;
        AddProgress(1);
    }
}

/// <summary>The record of a condition that charges the leader's card.</summary>
public class LeaderCardConditionBaseCA : CABase
{
    private const string Note = "|满足数量触发队长卡";

    /// <summary>The progress at which the condition is met.</summary>
    [Property("使用卡牌数量" + Note, For = LeaderCardConditionFactory.Used)]
    [Property("刷新次数" + Note, For = LeaderCardConditionFactory.Pressed)]
    [Property("比较卡牌数量" + Note, For = $"{LeaderCardConditionFactory.Discarded},{LeaderCardConditionFactory.Exiled}")]
    [Property("等待秒数" + Note, For = LeaderCardConditionFactory.Waited)]
    [Property("护盾吸收总和" + Note, For = LeaderCardConditionFactory.Absorbed)]
    [Property("buff层数大于等于" + Note, For = LeaderCardConditionFactory.BuffLevel)]
    [Property("Buff层数积累进度" + Note, For = LeaderCardConditionFactory.BuffChange)]
    [Property("这里写1就好了" + Note, For = LeaderCardConditionFactory.CardCount)]
    [Property("洗牌次数" + Note, For = LeaderCardConditionFactory.Shuffled)]
    [Property("充能次数" + Note, For = LeaderCardConditionFactory.Charged)]
    [Property("击杀次数" + Note, For = LeaderCardConditionFactory.Killed)]
    [Property("使用次数|必须使用指定Tag的卡牌,满足数量触发队长卡", For = LeaderCardConditionFactory.UsedByTag)]
    [Property("目标费用" + Note, For = LeaderCardConditionFactory.Energy, Otherwise = 0)]
    [Property("眩晕次数" + Note, For = LeaderCardConditionFactory.Stunned, Otherwise = 0)]
    [Property("费用累计" + Note, For = LeaderCardConditionFactory.Spent, Otherwise = 0)]
    [Property("数量", For = LeaderCardConditionFactory.Filtering)]
    public int progressMax = 1;
}
