/// <summary>Makes an animal or a cart wander around its starting position.</summary>
public partial class AutoPathfinding : Component
{
    private const int Stand = 0, Move = 1, Slow = 2;
    private const float SpeedStep = 0.2f;
    private const float Straight = 1;

    private Animator? _animator;
    private Plume.InternalTrainManager? _realTrainManager;
    private SceneObject? _ui;
    private float _speed;
    private float _time, _duration;
    private Vector3? _start;
    private Vector3 _heading, _direction;
    private int _state;

    public float radius = 10;
    public float speed = 5;
    public float minTime = 1, maxTime = 10;
    public float minY, maxY;
    public float standTurnSpeed = 1, moveTurnSpeed = 1;

    /// <summary>Also turns up and down as it moves.</summary>
    public bool isFlipHorizontal;

    /// <summary>May change its direction without stopping.</summary>
    public bool isMoveTurn = true;

    public bool isAnimator;

    protected override void OnStarted()
    {
        _realTrainManager = Partner.Manager<TrainManager>().InternalTrainManager;
        _animator = Owner.Get<Animator>();
        _ui = Owner.Find("UI");
        var start = Owner.Position;
        _start = start;
        minY += start.y;
        maxY += start.y;
        ChangeTurnState(Stand);
    }

    protected override void OnFrame()
    {
        if (_start is null)
            return;
        _time += Clock.Delta;
        switch (_state)
        {
            case Slow:
                _speed = MathF.Max(0, _speed - SpeedStep);
                Go();
                if (_speed <= 0)
                    ChangeTurnState(FlipCoin() ? Stand : Move);
                break;
            case Move:
                if (_speed < speed)
                    _speed += SpeedStep;
                Go();
                if (_time > _duration)
                    ChangeTurnState(FlipCoin() || !isMoveTurn ? Slow : Move);
                break;
            default:
                TurnState(standTurnSpeed);
                if (_time > _duration)
                    ChangeTurnState(FlipCoin() ? Stand : Move);
                break;
        }
        if (Alive(_ui) && _realTrainManager is { IsInTrainMap: true, TranCamera: { } rig } && Alive(rig) && rig.Child(0) is { } camera)
            _ui.Rotation = Quaternion.LookRotation(_ui.Position - camera.Position);
    }

    private static bool FlipCoin() => KX.Basic.Random.Range(0f, 1f) < 0.5f;

    private void ChangeTurnState(int next)
    {
        _state = next;
        var isMoving = next == Move || next == Stand && FlipCoin();
        if (isMoving)
            SelectPos();
        Play(isMoving || next == Slow ? "move" : "stand");
        (_duration, _time) = (KX.Basic.Random.Range(minTime, maxTime), 0);
    }

    private void SelectPos()
    {
        var (angle, distance) = (KX.Basic.Random.Range(0, MathF.Tau), MathF.Sqrt(KX.Basic.Random.Range(0f, 1f)) * radius);
        var target = new Vector3(_start!.Value.x + MathF.Cos(angle) * distance, KX.Basic.Random.Range(minY, maxY), _start.Value.z + MathF.Sin(angle) * distance);
        var direction = target - Owner.Position;
        (_direction, _heading) = (direction.Normalized, direction with { y = 0 });
    }

    private void Go()
    {
        TurnState(moveTurnSpeed);
        Owner.Position += _direction * (_speed * Clock.Delta);
        if (isFlipHorizontal)
            Face(_direction, moveTurnSpeed);
    }

    private void TurnState(float turnSpeed)
    {
        if (_heading == Vector3.Zero)
            return;
        if (_state == Stand && AngleTo(_heading) <= Straight)
            Play("stand");
        Face(_heading, turnSpeed);
    }

    private float AngleTo(Vector3 direction) => Vector3.Angle(Owner.Forward, direction.Normalized);

    private void Face(Vector3 direction, float turnSpeed)
    {
        var angle = AngleTo(direction);
        if (direction == Vector3.Zero || angle < 0.01f)
            return;
        var share = MathF.Min(1, turnSpeed * Clock.Delta * 180 / MathF.PI / angle);
        Owner.Rotation = Quaternion.Slerp(Owner.Rotation, Quaternion.LookRotation(direction), share);
    }

    private void Play(string name)
    {
        if (isAnimator)
            _animator?.Play(name);
    }
}
