namespace Plume;

/// <summary>The train's journey: it owns the trains, the road and what waits beside it, and runs them step by step.</summary>
public partial class InternalTrainManager : Component
{
    private bool _isRegistered;

    /// <summary>The player's train.</summary>
    public InnerTrainCtrl InnerTrainCtrl { get; private set; } = null!;

    /// <summary>A train that runs beside it.</summary>
    public DisplayTrainCtrl DisplayTrainCtrl { get; private set; } = null!;

    /// <summary>A train that follows it.</summary>
    public TrailerTrainCtrl TrailerTrainCtrl { get; private set; } = null!;

    public RoadCtrl RoadCtrl { get; private set; } = null!;

    public EventCtrl EventCtrl { get; private set; } = null!;

    public StreamCtrl StreamCtrl { get; private set; } = null!;

    public PoolCtrl PoolCtrl { get; private set; } = null!;

    public LuaManager? LuaManager { get; private set; }

    /// <summary>The record of how the train moves.</summary>
    public TrainConfigCA? TrainCA { get; set; }

    /// <summary>The views that the player can choose from.</summary>
    public TrainCameraConfigCA? TrainCameraCA { get; set; }

    /// <summary>Whether the world map is loaded.</summary>
    public bool IsInTrainMap { get; set; }

    public TrainState CurrTrainState => InnerTrainCtrl?.StateCtrl.CurrTrainState ?? TrainState.None;

    public StrikeState CurrStrikeState => InnerTrainCtrl?.StrikeStateCtrl.CurrStrikeState ?? StrikeState.None;

    public bool IsRunning => InnerTrainCtrl?.StateCtrl.CurrFsm is not null && CurrTrainState is not (TrainState.None or TrainState.Arrive);

    /// <summary>The time of day on the map and the length of a day, as last set by scripts.</summary>
    public (float Now, float Day) DayTime { get; private set; }

    private bool IsStarted => InnerTrainCtrl is not null;

    public void StartInit()
    {
        var data = Partner.Manager<DataManager>();
        (TrainCA, TrainCameraCA) = (data.trainConfig!.ca, data.trainCameraConfig!.ca);
        ReadSpeeds((float)data.homeConfig!.ca.speedRatio);
        LuaManager = Partner.Manager<LuaManager>();
        DisplayTrainCtrl = new(this);
        InnerTrainCtrl = new(this);
        TrailerTrainCtrl = new(this);
        RoadCtrl = new(this);
        EventCtrl = new(this);
        PoolCtrl = new(this);
        StreamCtrl = new(this);
        InitCtrl();
        Run();
    }

    public void InitCtrl()
    {
        InnerTrainCtrl.Init();
        DisplayTrainCtrl.Init();
        TrailerTrainCtrl.Init();
        RoadCtrl.Init();
        EventCtrl.Init();
        PoolCtrl.Init();
        StreamCtrl.Init();
        SetDefalutValue();
    }

    /// <summary>Ends the journey; the next one begins with a new road.</summary>
    public void TravelOver()
    {
        if (_isRegistered)
            OEF.Instance.Remove(this);
        _isRegistered = false;
        _pathInfos.Clear();
        _innerPathIndex = -1;
        if (!IsStarted)
            return;
        InnerTrainCtrl.Dispose();
        DisplayTrainCtrl.Dispose();
        RoadCtrl.Dispose();
        EventCtrl.Dispose();
        StreamCtrl.Dispose();
        PoolCtrl.Dispose();
        TrailerTrainCtrl.Dispose();
    }

    /// <summary>Removes what is on the road, but keeps the road.</summary>
    public void TravelReset()
    {
        _innerPathIndex = _displayPathIndex = -1;
        DisplayTrainCtrl.Dispose();
        EventCtrl.Dispose();
        StreamCtrl.Dispose();
    }

    public void SetTrainMapDayTime(float curTime, float dayDuration) => DayTime = (curTime, dayDuration);

    protected override void OnDestroyed()
    {
        if (IsStarted)
        {
            InnerTrainCtrl.Destroy();
            DisplayTrainCtrl.Destroy();
            RoadCtrl.Destroy();
            EventCtrl.Destroy();
            StreamCtrl.Destroy();
            PoolCtrl.Destroy();
            TrailerTrainCtrl.Destroy();
        }
        _isRegistered = false;
        OEF.Instance.Remove(this);
    }

    private void Run()
    {
        if (_isRegistered)
            return;
        OEF.Instance.Add(this, InnerUpdate);
        _isRegistered = true;
    }

    private void InnerUpdate()
    {
        ResertPostProcessVolume();
        InnerTrainCtrl.OnUpdate();
        DisplayTrainCtrl.OnUpdate();
        TrailerTrainCtrl.OnUpdate();
        RoadCtrl.OnUpdate();
        EventCtrl.OnUpdate();
        StreamCtrl.OnUpdate();
        PoolCtrl.OnUpdate();
        if (IsInTrainMap && !PointerEvents.IsTyping)
            ReadKeys();
    }

    private void ReadKeys()
    {
        if (Input.KeyPressed(Key.W))
            LuaManager?.TrainKeyDrive?.Invoke();
        else if (Input.KeyPressed(Key.S))
            LuaManager?.TrainKeyAstern?.Invoke();
        else if (Input.KeyPressed(Key.Space))
            LuaManager?.TrainKeyStop?.Invoke();
        else if (Input.KeyPressed(Key.R))
            LuaManager?.TrainKeyRush?.Invoke();
        if (Input.KeyHeld(Key.Control) && Input.KeyHeld(Key.Q))
            LuaManager?.TrainKeyBattleEventFinish?.Invoke();
    }
}
