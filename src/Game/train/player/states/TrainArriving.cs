namespace Plume;

/// <summary>The train brakes for its last station.</summary>
public class TrainArriving(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.KillRushTween();
        Owner.TargetSpeed = 0;
        Lua?.TrainArriving?.Invoke();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        // It has begun in time for the end of the road, but stops where TrainArrive keeps it. Braking in steps takes it half a step less far.
        var left = Owner.RemainDistance - TrainArrive.Left + Owner.CurrSpeed * Clock.Step / 2;
        if (Brake(Braking * MathF.Max(1, Owner.DecelerationDistance / left)))
            States.ChangeState(TrainState.Arrive, false);
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.SetBrakeEffect(false);
    }
}
