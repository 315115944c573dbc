namespace Plume;

/// <summary>The train brakes to a stop.</summary>
public class TrainStopping(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _braking;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.TargetSpeed = 0;
        _braking = Braking;
        Journey.FadeRushEffects();
        CallBack(TrainState.Stopping);
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (Brake(_braking))
            States.ChangeState(TrainState.Stop, false);
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.SetBrakeEffect(false);
    }
}
