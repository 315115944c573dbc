/// <summary>Somebody who walks up and down with the keys A and D, to try out how the home is seen.</summary>
public class TestRole : Component
{
    private const float Speed = 2;

    public float scale { get; set; } = 1;

    public bool isPause { get; set; }

    public float leftBorder { get; set; }

    public float rightBorder { get; set; }

    private Skeleton? Figure => Owner.GetBelow<SkeletonRenderer>(includeInactive: true)?.Skeleton;

    public void Init()
    {
        Figure?.Play("stand", true);
        isPause = false;
        RefreshScale();
    }

    public void RefreshScale() => Owner.LocalScale = new(MathF.CopySign(scale, Owner.LocalScale.x), scale, 1);

    protected override void OnStarted() => Init();

    protected override void OnFrame()
    {
        if (isPause)
            return;
        var way = (Input.KeyHeld(Key.D) ? 1 : 0) - (Input.KeyHeld(Key.A) ? 1 : 0);
        if (Figure is { } figure && figure.Animation?.Name != (way == 0 ? "stand" : "walk"))
            figure.Play(way == 0 ? "stand" : "walk", true);
        if (way == 0)
            return;
        var here = Owner.LocalPosition;
        Owner.LocalPosition = here with { x = MathF.Max(leftBorder, MathF.Min(rightBorder, here.x + way * Speed * Clock.Delta)) };
        Owner.LocalScale = Owner.LocalScale with { x = way * scale };
    }
}
