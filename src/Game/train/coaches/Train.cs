namespace Plume;

/// <summary>A coach on the road.</summary>
public partial class Train : Component
{
    protected SplineFollower _controller = null!;
    protected SceneObject _train = null!;
    protected int _skinId;

    /// <summary>Moves the coach along its spline.</summary>
    public SplineFollower Controller => _controller;

    /// <summary>The row that the coach belongs to.</summary>
    public TrainBaseCtrl Row { get; private set; } = null!;

    public TrainManager TrainManager { get; private set; } = null!;

    /// <summary>The piece of the road that the coach is on.</summary>
    public virtual int PathIndex { get; internal set; }

    public PathInfo? CurrInfo { get; protected set; }

    /// <summary>The record id and the unique id of the ram in front; 0 for none.</summary>
    public int StrikeId { get; internal set; }

    public string StrikeUid { get; internal set; } = "";

    public HomeStrike? Strike { get; protected set; }

    public HomeCoachSkin? Skin { get; protected set; }

    public int SkinId => _skinId;

    public bool IsHaveSkin { get; protected set; }

    public bool IsHaveStrike => StrikeId != 0;

    /// <summary>The index in the row, 0 at the head.</summary>
    public int Index { get; private set; }

    public float Speed { get; private set; }

    public SplineDirection Direction { get; internal set; }

    public float TargetPosition { get; protected set; }

    public float StartPosition { get; protected set; }

    public Spline? Spline { get => _controller.Spline; internal set => _controller.Spline = value; }

    /// <summary>The distance from the spline's start.</summary>
    public float Position { get => _controller.Position; internal set => _controller.Position = value; }

    protected InternalTrainManager Journey => Row.Owner;

    protected TrainConfigCA Config => Journey.TrainCA!;

    public void InitBase(TrainBaseCtrl owner, SceneObject go)
    {
        Row = owner;
        _train = go;
        _controller = go.GetBelow<SplineFollower>(includeInactive: true)!;
        TrainManager = Partner.Manager<TrainManager>();
    }

    public void Init(int index, int skinId)
    {
        Index = index;
        _skinId = skinId;
        _train.SetParent(Row.Go, keepWorld: false);
        _train.Name = index.ToString();
        _controller.Refresh();
        SetSpeed(0);
        _controller.EndReached += OnEndReach;
        _controller.Play();
    }

    public void SetPathIndex(int pathIndex) => PathIndex = pathIndex;

    public void SetSpeed(float speed)
    {
        Speed = speed;
        _controller.Speed = speed;
    }

    /// <summary>Called when an end of the spline is reached.</summary>
    public virtual void OnEndReach(SplineFollower follower) { }

    public virtual void LoadSkin()
    {
        if (IsHaveSkin)
            return;
        IsHaveSkin = true;
        Skin = (HomeCoachSkin)Row.CoachSkinFactory!.Produce(_skinId)!;
        Skin.Index = Index;
        Skin.InitView(this is InnerTrain);
        if ((Skin.ca.GetValue("coachType") as FactoryOrder)?.id != HomeTrainManager.GoodsCoachTypeId)
            Skin.InnerIndex = Row.InnerIdx++;
        var view = Skin.view!;
        view.SetParent(_train.Child(0), keepWorld: false);
        var scale = (float)Config.trainScale;
        view.LocalScale = new(scale, scale, scale);
        SetDirectionView();
        if (IsHaveStrike && (Strike = Skin.Strike) is not null)
            Strike.SetUid(StrikeUid);
    }

    public virtual void ClearSkin()
    {
        IsHaveSkin = false;
        Strike = null;
        Skin?.Recycle();
        Skin = null;
    }

    /// <summary>Ends the coach's journey, and returns its object to the pool.</summary>
    public virtual void Dispose()
    {
        ClearSkin();
        _controller.Stop();
        _train.SetParent(Journey.PoolCtrl.Go, keepWorld: false);
        _skinId = Index = StrikeId = 0;
        StrikeUid = "";
    }

    // The follower moves by itself, also while a question holds the game.
    protected override void OnFixedStep() => _controller.Enabled = !OEF.Instance.isSysPause;

    /// <summary>Makes the coach sway on its springs.</summary>
    public void RandomShake()
    {
        if (!Alive(Skin?.view))
            return;
        var strength = (float)Config.trainShakeStrength;
        var seconds = KX.Basic.Random.Range((float)Config.trainShakeTimeMin, (float)Config.trainShakeTimeMax);
        Tweens.Kill(Skin.view, complete: true);
        Tweens.ShakeRotation(Skin.view, new(strength, strength, strength), seconds, 5).SetDelay(KX.Basic.Random.Range(0, 2));
    }
}
