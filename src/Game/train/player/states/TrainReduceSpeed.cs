namespace Plume;

/// <summary>The train brakes to a lower speed.</summary>
public class TrainReduceSpeed(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _braking;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        IsPlayMusic = !States.TakeData<bool>("isRushReduce");
        base.OnEnter();
        _braking = Braking;
        Journey.SetBrakeEffect(true);
        Journey.SetSpeedEffect(false);
        Journey.FadeRushEffects();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (Brake(_braking))
            States.ChangeState(Owner.TargetSpeed != 0 ? TrainState.Running : TrainState.Stop, false);
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.SetBrakeEffect(false);
    }
}
