namespace Plume;

// How the coach stands on its spline.
public partial class Train
{
    /// <summary>Puts the coach so far before the end that it goes to.</summary>
    public virtual void SetPosition(float remainDis)
    {
        if (Journey.CurrTrainState != TrainState.Astern)
            SetDirection();
        PlaceBefore(remainDis);
    }

    /// <summary>Moves the coach back against its way.</summary>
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

    /// <summary>Turns the coach's outside the way it goes; the object itself always looks towards the spline's end.</summary>
    public virtual void SetDirectionView()
    {
        if (Skin is not { view: { } view })
            return;
        Tweens.Kill(view, complete: true);
        var isForward = Direction == SplineDirection.Forward;
        view.LocalPosition = new((float)(isForward ? Config.offset : -Config.offset), (float)Config.offsetY, 0);
        view.LocalEulerAngles = new(0, isForward ? 180 : 0, 0);
    }

    /// <summary>Goes on with the beginning of the spline that the coach was given.</summary>
    public virtual void SwitchSpline()
    {
        if (CurrInfo is null)
            return;
        _controller.SwitchTo(Spline!, CurrInfo.isForward ? 0 : 1);
        SetDirection();
        _controller.Speed = Speed;
        _controller.Refresh();
    }

    protected void PlaceBefore(float remainDis)
    {
        var length = Spline!.Length;
        var remain = MathF.Min(remainDis, length);
        Position = Direction == SplineDirection.Backward ? remain : length - remain;
    }

    /// <summary>Takes over a piece of the road and its spline.</summary>
    protected void Enter(int pathIndex)
    {
        CurrInfo = Journey.GetPathInfo(pathIndex);
        Direction = CurrInfo.Direction;
        Spline = Journey.RoadCtrl.GetSpline(CurrInfo.name);
    }
}
