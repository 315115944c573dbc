/// <summary>Shows something drawn in the arena: it faces the camera, looks where its owner goes, and does what the owner's animator says.</summary>
public class ArenaFigure : Component
{
    private Renderer? picture;
    private SkeletonRenderer? figure;
    private int order;
    private Animator? moves;
    private string shown = "";

    /// <summary>How fast it turns in the picture, in degrees a second: for what flies.</summary>
    public float spin { get; set; }

    protected override void OnStarted()
    {
        (picture, figure, moves) = (Get<Renderer>(), Get<SkeletonRenderer>(), Owner.GetAbove<Animator>());
        order = picture?.SortingOrder ?? 0;
    }

    protected override void OnAfterFrame()
    {
        Owner.EulerAngles = Adv.HpBarControl.ToCamera;
        if (spin != 0)
            Owner.Rotation *= Quaternion.Euler(0, 0, (float)(Clock.Now * spin % 360));
        if (Alive(picture))
            picture.SortingOrder = order + Arena.OrderAt(Owner.Position);
        if (!Alive(figure))
            return;
        Look();
        if (moves?.StateName is { } state && state != shown)
            figure.Skeleton?.Play(AnimationOf(shown = state));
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
