public partial class HomeTrainManager
{
    private Vector3 _acceleration;

    /// <summary>The maximum speed; zero while the train stands.</summary>
    private Vector3 _maxSpeed;
    private float _elapsed, _duration, _delayTime = 0.033f;
    private Action? _moveStartCallBack, _moveEndCallBack;
    private bool _resetsPositionNextFrame;

    /// <summary>The movement per step.</summary>
    public Vector3 moveDir;

    /// <summary>Moves the train for some time, then resets its position.</summary>
    public void MoveTrain(float maxSpeed, float addSpeed, float moveTime, float delayTime, Action? moveStartCallBack, Action? moveEndCallBack)
    {
        (_maxSpeed.x, _acceleration.x) = (maxSpeed, addSpeed);
        (_duration, _delayTime, _elapsed) = (moveTime, delayTime, 0);
        (_moveStartCallBack, _moveEndCallBack) = (moveStartCallBack, moveEndCallBack);
    }

    private void Update()
    {
        if (_resetsPositionNextFrame)
        {
            _resetsPositionNextFrame = false;
            if (Alive(trainTran))
                trainTran.LocalPosition = Vector3.Zero;
        }
        if (isOtherUse || !Alive(trainTran) || _maxSpeed == Vector3.Zero)
            return;
        _elapsed += Clock.Delta;
        if (_delayTime > _elapsed)
            return;
        Call(ref _moveStartCallBack);
        moveDir += _acceleration;
        moveDir.x = MathF.Min(moveDir.x, _maxSpeed.x);
        trainTran.LocalPosition += moveDir;
        if (_elapsed < _duration)
            return;
        StopMove();
        _resetsPositionNextFrame = true;
        Call(ref _moveEndCallBack);
    }

    private void StopMove() => moveDir = _acceleration = _maxSpeed = Vector3.Zero;

    private static void Call(ref Action? action)
    {
        var once = action;
        action = null;
        once?.Invoke();
    }
}
