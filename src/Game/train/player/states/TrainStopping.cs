namespace Plume;

/// <summary>The train brakes to a stop.</summary>
public class TrainStopping(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _frameAcce;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.TargetSpeed = 0;
        _frameAcce = Braking;
        CallBack(TrainState.Stopping);
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (Brake(_frameAcce))
            States.ChangeState(TrainState.Stop, false);
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.SetBrakeEffect(false);
    }
}
