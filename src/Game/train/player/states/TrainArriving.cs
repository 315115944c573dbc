namespace Plume;

/// <summary>The train brakes for its last station.</summary>
public class TrainArriving(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _braking;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.KillRushTween();
        Owner.TargetSpeed = 0;
        _braking = Braking;
        Lua?.TrainArriving?.Invoke();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (Brake(_braking))
            States.ChangeState(TrainState.Arrive, false);
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.SetBrakeEffect(false);
    }
}
