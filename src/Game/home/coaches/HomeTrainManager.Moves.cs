public partial class HomeTrainManager
{
    private Vector3 _speedUpMoveDir;

    /// <summary>The maximum speed; zero while the train stands.</summary>
    private Vector3 _maxMoveDir;
    private float _recordTime, _maxTime, _delayTime = 0.033f;
    private Action? _moveStartCallBack, _moveEndCallBack;
    private bool _nextFrameDo;

    /// <summary>The movement per step.</summary>
    public Vector3 moveDir;

    /// <summary>Moves the train for some time, then resets its position.</summary>
    public void MoveTrain(float maxSpeed, float addSpeed, float moveTime, float delayTime, Action? moveStartCallBack, Action? moveEndCallBack)
    {
        (_maxMoveDir.x, _speedUpMoveDir.x) = (maxSpeed, addSpeed);
        (_maxTime, _delayTime, _recordTime) = (moveTime, delayTime, 0);
        (_moveStartCallBack, _moveEndCallBack) = (moveStartCallBack, moveEndCallBack);
    }

    private void Update()
    {
        if (_nextFrameDo)
        {
            _nextFrameDo = false;
            if (Alive(trainTran))
                trainTran.LocalPosition = Vector3.Zero;
        }
        if (isOtherUse || !Alive(trainTran) || _maxMoveDir == Vector3.Zero)
            return;
        _recordTime += Clock.Delta;
        if (_delayTime > _recordTime)
            return;
        Call(ref _moveStartCallBack);
        moveDir += _speedUpMoveDir;
        moveDir.x = MathF.Min(moveDir.x, _maxMoveDir.x);
        trainTran.LocalPosition += moveDir;
        if (_recordTime < _maxTime)
            return;
        StopMove();
        _nextFrameDo = true;
        Call(ref _moveEndCallBack);
    }

    private void StopMove() => moveDir = _speedUpMoveDir = _maxMoveDir = Vector3.Zero;

    private static void Call(ref Action? action)
    {
        var once = action;
        action = null;
        once?.Invoke();
    }
}
