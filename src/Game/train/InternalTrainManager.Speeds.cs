namespace Plume;

// What scripts tell the player's train to do. Their speeds are in units of their own.
public partial class InternalTrainManager
{
    private float _speedAdd;
    private float _speedReduce;
    private float _acceleratedSpeedAdd;
    private float _acceleratedSpeedReduce;

    /// <summary>The number of script units in a world unit.</summary>
    public float SpeedRatio { get; private set; } = 1;

    public float SpeedAdd => _speedAdd + _acceleratedSpeedAdd;

    public float SpeedReduce => _speedReduce + _acceleratedSpeedReduce;

    public float SpeedReverse { get; private set; }

    /// <summary>The speed that the server knows.</summary>
    public float ServerSpeed { get; set; }

    /// <summary>A target speed that is kept until a state needs it.</summary>
    public float TempTargetSpeed { get; set; }

    public void UpdateTrainAcceleratedSpeed(bool isRush)
    {
        _acceleratedSpeedAdd = LuaManager?.GetTrainAcceleratedSpeedChange?.Invoke(1, isRush) ?? 0;
        _acceleratedSpeedReduce = LuaManager?.GetTrainAcceleratedSpeedChange?.Invoke(2, isRush) ?? 0;
    }

    /// <summary>Sets the speed in world units.</summary>
    public void SetSpeed(float speed) => InnerTrainCtrl.CurrSpeed = speed;

    /// <summary>Ignored while the train is stopped, about to stop, or running backwards.</summary>
    public void SetTargetSpeed(float speed)
    {
        if (CurrTrainState is not (TrainState.Stop or TrainState.Stopping or TrainState.Arrive or TrainState.Arriving or TrainState.Astern))
            InnerTrainCtrl.TargetSpeed = speed / SpeedRatio;
    }

    public void SetServerSpeed(float speed) => ServerSpeed = speed / SpeedRatio;

    public void SetRushSpeed(float speed) => InnerTrainCtrl.RushSpeed = speed / SpeedRatio;

    public void SetAccerlationRatio(float ratio) => InnerTrainCtrl.AccelerationRatio = ratio;

    public float GetAccerlationRatio() => InnerTrainCtrl.AccelerationRatio;

    /// <summary>The callback is called when the state begins.</summary>
    public void ChangeState(TrainState state, ScriptFunction? callback)
    {
        if (callback is not null)
            InnerTrainCtrl.StateCtrl.SetData(state.ToString(), callback);
        InnerTrainCtrl.StateCtrl.ChangeState(state, false);
    }

    /// <summary>Restores the train's position, speeds and state.</summary>
    public void ChangeBasicState(TrainState state, int pathIndex, float remainingDistance, float currentSpeed, float targetSpeed)
    {
        InnerPathIndex = pathIndex;
        InnerTrainCtrl.CurrSpeed = currentSpeed / SpeedRatio;
        InnerTrainCtrl.TargetSpeed = targetSpeed / SpeedRatio;
        InnerTrainCtrl.SetTrainInfo(pathIndex, remainingDistance);
        InnerTrainCtrl.StateCtrl.ChangeState(state, false);
    }

    public void Drive(float targetSpeed)
    {
        InnerTrainCtrl.TargetSpeed = targetSpeed / SpeedRatio;
        InnerTrainCtrl.StateCtrl.ChangeState(TrainState.AddSpeed, false);
    }

    public void Rush(float currentSpeed, float targetSpeed, float rushTime, bool isRushView, float fieldView)
    {
        InnerTrainCtrl.StateCtrl.SetData("rushTime", rushTime);
        InnerTrainCtrl.StateCtrl.SetData("passTime", rushTime);
        (_isRushView, _fieldViewBase) = (isRushView, fieldView);
        InnerTrainCtrl.TargetSpeed = targetSpeed / SpeedRatio;
        InnerTrainCtrl.StateCtrl.ChangeState(TrainState.Rush, false);
    }

    public void SetData(Dictionary<string, object> data)
    {
        foreach (var (key, value) in data)
            InnerTrainCtrl.StateCtrl.SetData(key, value);
    }

    public void ChangeStrikeState(StrikeState state) => InnerTrainCtrl.StrikeStateCtrl.ChangeState(state, false);

    private void ReadSpeeds(float ratio)
    {
        SpeedRatio = ratio;
        (_speedAdd, _speedReduce, SpeedReverse) = (TrainCA!.speedAdd / ratio, TrainCA.speedReduce / ratio, TrainCA.speedReverse / ratio);
    }
}
