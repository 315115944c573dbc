namespace Plume;

/// <summary>A state of the train beside the player's.</summary>
public abstract class DisplayTrainBase(DisplayTrainCtrl owner) : TrainBase<DisplayTrainCtrl>(owner);

/// <summary>There is no other train.</summary>
public class DisplayTrainNone(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    public override void OnEnter() => Owner.StateCtrl.ClearParam();
}

/// <summary>The other train runs at its speed.</summary>
public class DisplayTrainRunning(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    public override void OnUpdate()
    {
        Owner.CheckStop();
        Owner.CheckArrival();
    }
}

/// <summary>The other train has stopped.</summary>
public class DisplayTrainStop(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
    }
}

/// <summary>The other train brakes.</summary>
public class DisplayTrainStopping(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    private float _braking;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.TargetSpeed = 0;
        _braking = Owner.SpeedDec * GameSetting.Instance.frameTime;
    }

    public override void OnUpdate()
    {
        Owner.CheckArrival();
        if (Owner.CurrSpeed < Owner.TargetSpeed)
        {
            Owner.CurrSpeed = Owner.TargetSpeed;
            Owner.StateCtrl.ChangeState(DisplayTrainState.Stop, false);
        }
        else
            Owner.CurrSpeed = Owner.CurrSpeed <= 0 ? 0 : Owner.CurrSpeed - _braking;
    }
}

/// <summary>The other train keeps its initial speed until it is triggered.</summary>
public class DisplayTrainWaiting(DisplayTrainCtrl owner) : DisplayTrainBase(owner);

/// <summary>The other train accelerates.</summary>
public class DisplayTrainAddSpeed(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    private float _acceleration;

    public override void OnEnter()
    {
        base.OnEnter();
        _acceleration = Owner.SpeedAdd * GameSetting.Instance.frameTime;
    }

    public override void OnUpdate()
    {
        if (Owner.CurrSpeed >= Owner.TargetSpeed)
        {
            Owner.CurrSpeed = Owner.TargetSpeed;
            Owner.StateCtrl.ChangeState(DisplayTrainState.Running, false);
            return;
        }
        Owner.CurrSpeed += _acceleration;
        Owner.CheckStop();
        Owner.CheckArrival();
    }
}
