namespace Plume;

/// <summary>The train brakes for an event on the road.</summary>
public class TrainEventing(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _braking;
    private PathEvent? _event;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        (Journey.TempTargetSpeed, Owner.TargetSpeed) = (Owner.TargetSpeed, 0);
        _braking = Braking;
        _event = NextEvent;
        if (_event is not null)
            Lua?.TrainEventing?.Invoke(_event.id, _event.areaId);
        base.OnEnter();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (_event is not null && !_event.Equals(NextEvent))
        {
            DriveOn();
            return;
        }
        if (Owner.CurrSpeed < 0)
        {
            Owner.CurrSpeed = 0;
            States.ChangeState(TrainState.Event, false);
            return;
        }
        Owner.CurrSpeed -= _braking;
        if (_event is null || Journey.HeadRemain > _event.distance)
            return;
        Owner.CurrSpeed = 0;
        Journey.ChangeState(TrainState.Event, null);
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Journey.SetBrakeEffect(false);
    }
}
