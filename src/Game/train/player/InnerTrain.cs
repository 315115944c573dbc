namespace Plume;

/// <summary>A coach of the player's train.</summary>
public class InnerTrain : Train
{
    private const float SamePlace = 0.1f;

    private static readonly Vector3 LightPlace = new(0, 0.45f, -4);

    private int _pathIndex;
    private bool _isAstern;

    /// <summary>Carries the camera: it always faces the direction of travel, and doesn't sway.</summary>
    private SceneObject? _seat;

    /// <summary>Whether the coach runs backwards.</summary>
    public bool IsAstern
    {
        get => _isAstern;
        internal set
        {
            if (_isAstern == value)
                return;
            _isAstern = value;
            SetDirection();
        }
    }

    public override int PathIndex
    {
        get => _pathIndex;
        internal set
        {
            _pathIndex = value;
            Enter(value);
            var length = Spline?.Length ?? 0;
            (StartPosition, TargetPosition) = Direction == SplineDirection.Forward ? (0f, length) : (length, 0f);
        }
    }

    private InnerTrainCtrl Player => (InnerTrainCtrl)Row;

    /// <summary>Updates the guns, which turn and fire.</summary>
    protected override void OnFrame() => Skin?.Update();

    public override void SetDirection()
    {
        base.SetDirection();
        if (_isAstern && CurrInfo is not null)
            _controller.Direction = CurrInfo.isForward ? SplineDirection.Backward : SplineDirection.Forward;
    }

    public override void SetDirectionView()
    {
        base.SetDirectionView();
        TurnSeat();
    }

    public override void SetPosition(float remainingDistance)
    {
        SetDirection();
        PlaceBefore(remainingDistance);
    }

    public override void SwitchSpline()
    {
        if (CurrInfo is null)
            return;
        _controller.SwitchTo(Spline!, CurrInfo.isForward != _isAstern ? 0 : 1);
        _controller.Speed = Speed;
        _controller.Refresh();
        SetDirection();
    }

    public override void OnEndReach(SplineFollower follower)
    {
        var end = _isAstern ? StartPosition : TargetPosition;
        if (MathF.Abs(follower.Position - end) >= SamePlace)
            return;
        if (_isAstern ? _pathIndex == 0 : _pathIndex >= Journey.PathInfos.Count - 1)
        {
            Journey.ChangeState(_isAstern ? TrainState.Back : TrainState.Arrive, null);
            return;
        }
        if (_isAstern)
            Journey.GetBeforeInfo(follower);
        else
            Journey.GetNextInfo(follower);
        SwitchSpline();
    }

    public override void LoadSkin()
    {
        base.LoadSkin();
        CarryCamera();
        if (Index != 0)
            return;
        var view = Skin!.view!;
        Carry(Journey.GoSpeedEffect, view, 180);
        Carry(Journey.GoSpeedHide, view, 180);
        Carry(Journey.GoBrakeEffect, view, 0);
        Carry(Journey.GoLightingEffect, view, 180);
        // After a skin has been cleared, its light lives until the end of the frame.
        if (!Alive(Player.SpotLight) || !Player.SpotLight.IsUnder(view))
            Player.SpotLight = MakeSpotLight(view);
    }

    public override void ClearSkin()
    {
        if (Skin?.view is { } view)
            TakeBack(view, _train, keepWorld: false);
        base.ClearSkin();
    }

    public override void Dispose()
    {
        base.Dispose();
        // The pool destroys its coaches.
        TakeBack(_train, Row.Go!, keepWorld: true);
        _isAstern = false;
    }

    /// <summary>Takes objects that belong to the scene, and must outlive what carries them, to another parent.</summary>
    private void TakeBack(SceneObject from, SceneObject to, bool keepWorld)
    {
        foreach (var lent in new[] { Journey.TranCamera, Journey.GoSpeedEffect, Journey.GoSpeedHide, Journey.GoBrakeEffect, Journey.GoLightingEffect })
            if (Alive(lent) && lent.IsUnder(from))
                lent.SetParent(to, keepWorld);
    }

    // A short train has no coach with that index: there the head coach carries the camera.
    private void CarryCamera()
    {
        if (!Alive(Journey.TranCamera) || Row.defaultConfigCA is not { } config)
            return;
        var isLong = Row.CarLength > config.bestTrainCamera;
        if (Index != (isLong ? config.bestTrainCamera : 0))
            return;
        if (!isLong && !Alive(_seat))
            _seat = new SceneObject("Seat", _train);
        TurnSeat();
        Journey.TranCamera.SetParent(isLong ? Skin!.view : _seat, keepWorld: false);
        Journey.TranCamera.LocalPosition = new(0, (float)config.heightCamera, (float)config.offsetZCamera);
    }

    // The coach faces the spline's end, but the train may run the other way.
    private void TurnSeat()
    {
        if (Alive(_seat))
            _seat.LocalEulerAngles = new(0, Direction == SplineDirection.Forward ? 0 : 180, 0);
    }

    private static void Carry(SceneObject? effect, SceneObject view, float yaw)
    {
        if (!Alive(effect))
            return;
        effect.SetParent(view, keepWorld: false);
        (effect.LocalPosition, effect.LocalEulerAngles) = (Vector3.Zero, new(0, yaw, 0));
    }

    private static SceneObject MakeSpotLight(SceneObject view)
    {
        var made = new SceneObject("spot light", view) { LocalPosition = LightPlace, LocalEulerAngles = new(15, 180, 0) };
        var light = made.Add<Light>();
        light.Shape = LightShape.Cone;
        light.Range = 10;
        light.Intensity = 6;
        light.Angle = 100;
        made.SetActive(false);
        return made;
    }
}
