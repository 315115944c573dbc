/// <summary>Shows a drawing that faces the camera, mirrored to its owner's direction, with the animation for the owner's animator state.</summary>
public class ArenaFigure : Component
{
    /// <summary>Seconds from one movement into the next: states end earlier than their drawings, such as a blow while the foe still stoops.</summary>
    private const float BlendTime = 0.12f;

    /// <summary>How long a drawn blow takes to come down. What the player throws leaves his hand at once, so his blows begin there.</summary>
    private const float Windup = 0.26f;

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
        if (!Alive(_animator))
            return;
        Look();
        if (_figure?.Skeleton is not { } skeleton || _animator.StateName is not { } state)
            return;
        // The fall goes on, since the player's own pauses the arena.
        skeleton.Speed = OEF.Instance.isSysPause && state != "death" ? 0 : _animator.Speed;
        if (state == _shown)
            return;
        // A pooled foe that comes again doesn't get up from the ground.
        skeleton.Play(AnimationOf(state), mix: _shown == "death" ? 0 : BlendTime);
        if (state is "idlefire" or "ThrowOut")
            skeleton.Time = Windup;
        _shown = state;
    }

    // Figures are drawn looking to the right.
    private void Look()
    {
        var (ahead, right) = (Owner.Parent!.Forward, Owner.Right);
        var side = ahead.x * right.x + ahead.z * right.z;
        if (MathF.Abs(side) > 0.1f)
            Owner.LocalScale = Owner.LocalScale with { x = MathF.CopySign(Owner.LocalScale.x, side) };
    }

    private static string AnimationOf(string state) => state switch
    {
        "move" => "move",
        "idlefire" or "atk" or "ThrowOut" or "fishing_throw" => "attack",
        "fishing_collect" => "skill_1",
        "hitted" => "hit",
        "death" => "dead",
        _ => "idle",
    };
}
