/// <summary>A figure that walks up and down with the keys A and D, or with buttons on the screen.</summary>
public class TestRole : Component
{
    private string _status = "";

    /// <summary>The figure, on the object or below it.</summary>
    public SkeletonRenderer? ani;

    public bool isLeft, isRight;

    /// <summary>Units a second.</summary>
    public float speed = 3;

    /// <summary>The animation for walking.</summary>
    public string moving = "run";

    public bool isCameraFollow;

    public float scale { get; set; } = 1;

    public bool isPause { get; set; }

    public float rightBorder { get; set; } = 100;

    public float leftBorder { get; set; } = -100;

    public void Init()
    {
        ani = Owner.GetBelow<SkeletonRenderer>(includeInactive: true);
        // The role advances the animation, so that both pause together.
        if (ani is not null)
            ani.IsAutomatic = false;
        _status = "";
        ChangeStatus("stand", true);
        isLeft = isRight = isPause = false;
        RefreshScale();
    }

    public void SetLeft(bool isLeft) => this.isLeft = isLeft;

    public void SetRight(bool isRight) => this.isRight = isRight;

    public void RefreshScale() => Owner.LocalScale = new(MathF.CopySign(scale, Owner.LocalScale.x), scale, 1);

    /// <summary>Plays another animation. One that doesn't loop is followed by "stand".</summary>
    public void ChangeStatus(string status, bool isLoop)
    {
        if (status == _status)
            return;
        _status = status;
        ani?.Skeleton?.Play(status, isLoop);
        if (!isLoop)
            ani?.Skeleton?.PlayNext("stand", true);
    }

    protected override void OnStarted() => Init();

    protected override void OnFrame()
    {
        if (isPause)
            return;
        ani?.Skeleton?.Advance(Clock.Delta);
        isLeft = Input.KeyPressed(Key.A) || isLeft && !Input.KeyReleased(Key.A);
        isRight = Input.KeyPressed(Key.D) || isRight && !Input.KeyReleased(Key.D);
        if (isLeft || isRight)
            Walk(isLeft ? -1 : 1);
        else
            ChangeStatus("stand", true);
        if (isCameraFollow && Camera.Main is { } camera)
            camera.Owner.Position = camera.Owner.Position with { x = Owner.Position.x };
    }

    private void Walk(int direction)
    {
        Move(direction * speed);
        Owner.LocalScale = new(direction * scale, scale, 1);
        ChangeStatus(moving, true);
    }

    private void Move(float x)
    {
        var here = Owner.LocalPosition;
        Owner.LocalPosition = here with { x = MathF.Min(rightBorder, MathF.Max(leftBorder, here.x + Clock.Delta * x)) };
    }
}
