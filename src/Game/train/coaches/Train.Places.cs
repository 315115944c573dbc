namespace Plume;

// The position and direction of the coach on its spline.
public partial class Train
{
    /// <summary>Places the coach at this distance from the end that it runs to.</summary>
    public virtual void SetPosition(float remainingDistance)
    {
        if (Journey.CurrTrainState != TrainState.Astern)
            SetDirection();
        PlaceBefore(remainingDistance);
    }

    /// <summary>Moves the coach back, against its direction.</summary>
    public virtual void SetOffset(float offset) => Position += Direction == SplineDirection.Backward ? offset : -offset;

    public virtual void SetDirection()
    {
        _controller.Direction = Direction;
        SetDirectionView();
    }

    public void SetControllerDirection()
    {
        if (CurrInfo is not null)
            _controller.Direction = CurrInfo.Direction;
    }

    /// <summary>Turns the coach's model in its direction; the object itself always faces the spline's end.</summary>
    public virtual void SetDirectionView()
    {
        if (Skin is not { view: { } view })
            return;
        Tweens.Kill(view, complete: true);
        var isForward = Direction == SplineDirection.Forward;
        view.LocalPosition = new((float)(isForward ? Config.offset : -Config.offset), (float)Config.offsetY, 0);
        view.LocalEulerAngles = new(0, isForward ? 180 : 0, 0);
    }

    /// <summary>Continues at the beginning of the coach's new spline.</summary>
    public virtual void SwitchSpline()
    {
        if (CurrInfo is null)
            return;
        _controller.SwitchTo(Spline!, CurrInfo.isForward ? 0 : 1);
        SetDirection();
        _controller.Speed = Speed;
        _controller.Refresh();
    }

    protected void PlaceBefore(float remainingDistance)
    {
        var length = Spline!.Length;
        var remain = MathF.Min(remainingDistance, length);
        Position = Direction == SplineDirection.Backward ? remain : length - remain;
    }

    /// <summary>Switches to a piece of the road and its spline.</summary>
    protected void Enter(int pathIndex)
    {
        CurrInfo = Journey.GetPathInfo(pathIndex);
        Direction = CurrInfo.Direction;
        Spline = Journey.RoadCtrl.GetSpline(CurrInfo.name);
    }
}
