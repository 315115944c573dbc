namespace Plume;

/// <summary>A state of the train behind the player's.</summary>
public abstract class TrailerTrainBase(TrailerTrainCtrl owner) : TrainBase<TrailerTrainCtrl>(owner);

/// <summary>No train follows.</summary>
public class TrailerTrainNone(TrailerTrainCtrl owner) : TrailerTrainBase(owner);

/// <summary>The train behind runs at its speed.</summary>
public class TrailerTrainRunning(TrailerTrainCtrl owner) : TrailerTrainBase(owner);

/// <summary>The train behind has closed up.</summary>
public class TrailerTrainStop(TrailerTrainCtrl owner) : TrailerTrainBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
        Journey.LuaManager?.TrainTrailerStop?.Invoke();
    }
}

/// <summary>The train behind brakes, as hard as the player's.</summary>
public class TrailerTrainStopping(TrailerTrainCtrl owner) : TrailerTrainBase(owner)
{
    private readonly float _braking = owner.Owner.SpeedReduce * GameSetting.Instance.frameTime;

    public override void OnUpdate() => Owner.CurrSpeed = Owner.CurrSpeed <= 0 ? 0 : Owner.CurrSpeed - _braking;
}

/// <summary>The train behind waits until it is started.</summary>
public class TrailerTrainWaiting(TrailerTrainCtrl owner) : TrailerTrainBase(owner);

/// <summary>The train behind accelerates.</summary>
public class TrailerTrainAddSpeed(TrailerTrainCtrl owner) : TrailerTrainBase(owner)
{
    private float _acceleration;

    public override void OnEnter()
    {
        base.OnEnter();
        _acceleration = Owner.SpeedAdd * GameSetting.Instance.frameTime;
    }

    public override void OnUpdate()
    {
        if (Owner.CurrSpeed < Owner.TargetSpeed)
        {
            Owner.CurrSpeed += _acceleration;
            return;
        }
        Owner.CurrSpeed = Owner.TargetSpeed;
        Owner.StateCtrl.ChangeState(TrailerTrainState.Running, false);
    }
}
