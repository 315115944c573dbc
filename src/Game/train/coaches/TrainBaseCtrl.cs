namespace Plume;

/// <summary>A row of coaches that run along the road together.</summary>
public abstract partial class TrainBaseCtrl : CtrlBase<InternalTrainManager>, IResGCKey
{
    /// <summary>Null when the game quits during a journey.</summary>
    protected static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    protected float _currSpeed;

    protected TrainBaseCtrl(InternalTrainManager owner) : base(owner)
    {
        Go!.SetParent(owner.Owner, keepWorld: false);
        defaultConfigCA = Partner.Factory<ConfigFactory>().GetCA<DefaultConfigCA>(99900001);
        CoachSkinFactory = Partner.Factory<HomeCoachSkinFactory>();
    }

    public DefaultConfigCA? defaultConfigCA { get; }

    public HomeCoachSkinFactory? CoachSkinFactory { get; }

    /// <summary>The speed of every coach.</summary>
    public float CurrSpeed
    {
        get => _currSpeed;
        set
        {
            _currSpeed = value;
            SetSpeed(value);
        }
    }

    /// <summary>The speed to which the states accelerate or brake.</summary>
    public float TargetSpeed { get; set; }

    /// <summary>The head comes first; null while there is no train.</summary>
    public Train[]? Trains { get; protected set; }

    /// <summary>The template of the coaches, loaded on first use.</summary>
    public Template? GoTrain { get; protected set; }

    // A kind of train has one name for its object, its template and its coaches in the pool.
    private string TemplatePath => "BigMap/" + GoName;

    public SceneObject? SpotLight { get; set; }

    /// <summary>The piece of the road that the train is on.</summary>
    public PathInfo? CurrInfo { get; set; }

    public Train? FirstTrain { get; set; }

    public Train? LastTrain { get; set; }

    /// <summary>The length of all coaches and the gaps behind them.</summary>
    public float TrainTotalLength { get; set; }

    /// <summary>The distance from the head coach to the last one.</summary>
    public float Length { get; set; }

    /// <summary>The position at which the train entered the current spline.</summary>
    public float StartPosition { get; set; }

    /// <summary>The position at which it leaves the current spline.</summary>
    public float TargetPosition { get; set; }

    public SplineDirection Direction { get; set; }

    /// <summary>The next number for a coach that has rooms.</summary>
    public int InnerIdx { get; set; }

    public int CarLength { get; set; }

    public bool IsRush { get; set; }

    /// <summary>The braking distance at the current speed.</summary>
    public virtual float DecelerationDistance => 0;

    public override void Init() { }

    public override void OnUpdate() { }

    public virtual Train? GenerateTrain() => null;

    public virtual void PushTrain(Train train)
    {
        train.Dispose();
        Owner.PoolCtrl.Push(GoName, train.Owner);
    }

    public virtual void UnloadRes()
    {
        Resources?.UnloadRes(TemplatePath, true, this);
        GoTrain = null;
    }

    public override void Dispose()
    {
        ReturnTrains();
        UnloadRes();
        FirstTrain = LastTrain = null;
        InnerIdx = 0;
        CurrInfo = null;
    }

    /// <summary>Returns all coaches to the pool.</summary>
    private void ReturnTrains()
    {
        foreach (var train in Trains ?? [])
            if (Alive(train))
                PushTrain(train);
        Trains = null;
    }

    public void SetSpeed(float speed)
    {
        foreach (var train in Trains ?? [])
            train.SetSpeed(speed);
    }

    public void RandomShake()
    {
        foreach (var train in Trains ?? [])
            train.RandomShake();
    }

    public void LoadTrainsSkin()
    {
        foreach (var train in Trains ?? [])
            train.LoadSkin();
    }

    public void ClearSkin()
    {
        InnerIdx = 0;
        foreach (var train in Trains ?? [])
            train.ClearSkin();
    }

    /// <summary>Makes all coaches run backwards, or forwards again.</summary>
    public void SetControllerAsternState(bool isAstern)
    {
        foreach (var train in Trains ?? [])
            ((InnerTrain)train).IsAstern = isAstern;
    }

    public Train GetTrainByController(SplineFollower controller) => Trains!.Single(train => train.Controller == controller);

    /// <summary>Replaces the row by an empty one.</summary>
    protected void ReplaceRow(int count)
    {
        ReturnTrains();
        CarLength = count;
        Trains = new Train[count];
    }

    /// <summary>A coach from the pool, or a new one.</summary>
    protected Train Generate<T>() where T : Train
    {
        if (Owner.PoolCtrl.Pop(GoName) is { } kept && Alive(kept))
            return kept.Get<T>()!;
        GoTrain ??= Resources?.GetRes<Template>(TemplatePath, this) ?? throw new KeyNotFoundException($"There is no template '{TemplatePath}'.");
        var made = GoTrain.Instantiate();
        var train = made.Get<T>()!;
        train.InitBase(this, made);
        return train;
    }
}
