public partial class HomeTrainManager
{
    private Vector3 speedUpMoveDir;

    /// <summary>The greatest speed; none means that the train stands.</summary>
    private Vector3 maxMoveDir;
    private float recordTime, maxTime, delayTime = 0.033f;
    private Action? moveStartCallBack, moveEndCallBack;
    private bool nextFrameDo;

    /// <summary>How far it goes in a step.</summary>
    public Vector3 moveDir;

    /// <summary>Lets the train run for a while; then it is back at its place.</summary>
    public void MoveTrain(float maxSpeed, float addSpeed, float moveTime, float delayTime, Action? moveStartCallBack, Action? moveEndCallBack)
    {
        (maxMoveDir.x, speedUpMoveDir.x) = (maxSpeed, addSpeed);
        (maxTime, this.delayTime, recordTime) = (moveTime, delayTime, 0);
        (this.moveStartCallBack, this.moveEndCallBack) = (moveStartCallBack, moveEndCallBack);
    }

    private void Update()
    {
        if (nextFrameDo)
        {
            nextFrameDo = false;
            if (Alive(trainTran))
                trainTran.LocalPosition = Vector3.Zero;
        }
        if (isOtherUse || !Alive(trainTran) || maxMoveDir == Vector3.Zero)
            return;
        recordTime += Clock.Delta;
        if (delayTime > recordTime)
            return;
        Call(ref moveStartCallBack);
        moveDir += speedUpMoveDir;
        moveDir.x = MathF.Min(moveDir.x, maxMoveDir.x);
        trainTran.LocalPosition += moveDir;
        if (recordTime < maxTime)
            return;
        StopMove();
        nextFrameDo = true;
        Call(ref moveEndCallBack);
    }

    private void StopMove() => moveDir = speedUpMoveDir = maxMoveDir = Vector3.Zero;

    private static void Call(ref Action? action)
    {
        var once = action;
        action = null;
        once?.Invoke();
    }
}
