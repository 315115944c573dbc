/// <summary>Shows a drawing that faces the camera, mirrored to its owner's direction, with the animation for the owner's animator state.</summary>
public class ArenaFigure : Component
{
    private Renderer? _picture;
    private SkeletonRenderer? _figure;
    private int _order;
    private Animator? _animator;
    private string _shown = "";

    /// <summary>Rotation in degrees per second, for flying objects.</summary>
    public float spin { get; set; }

    protected override void OnStarted()
    {
        (_picture, _figure, _animator) = (Get<Renderer>(), Get<SkeletonRenderer>(), Owner.GetAbove<Animator>());
        _order = _picture?.SortingOrder ?? 0;
    }

    protected override void OnAfterFrame()
    {
        Owner.EulerAngles = Adv.HpBarControl.ToCamera;
        if (spin != 0)
            Owner.Rotation *= Quaternion.Euler(0, 0, (float)(Clock.Now * spin % 360));
        if (Alive(_picture))
            _picture.SortingOrder = _order + Arena.OrderAt(Owner.Position);
        if (!Alive(_figure))
            return;
        Look();
        if (_animator?.StateName is { } state && state != _shown)
            _figure.Skeleton?.Play(AnimationOf(_shown = state));
    }

    // Figures are drawn looking to the right.
    private void Look()
    {
        var (ahead, right) = (Owner.Parent!.Forward, Owner.Right);
        var side = ahead.x * right.x + ahead.z * right.z;
        if (MathF.Abs(side) > 0.1f)
            Owner.LocalScale = new(side < 0 ? -1 : 1, 1, 1);
    }

    private static string AnimationOf(string state) => state switch
    {
        "move" => "move",
        "idlefire" or "atk" or "ThrowOut" or "fishing_throw" or "fishing_collect" => "attack",
        "hitted" => "hit",
        "death" => "dead",
        _ => "idle",
    };
}
