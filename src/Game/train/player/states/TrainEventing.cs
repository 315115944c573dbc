namespace Plume;

/// <summary>The train brakes for an event on the road.</summary>
public class TrainEventing(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _frameAcce;
    private PathEvent? _currEvent;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        Owner.TargetSpeed = 0;
        _frameAcce = Braking;
        _currEvent = States.GetData<PathEvent>("CurrEvent") ?? States.GetData<PathEvent>("NeedleEvent");
        if (_currEvent is not null)
            Lua?.TrainEventing?.Invoke(_currEvent.id, _currEvent.areaId);
        base.OnEnter();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (Owner.CurrSpeed < 0)
        {
            Owner.CurrSpeed = 0;
            States.ChangeState(TrainState.Event, false);
            return;
        }
        Owner.CurrSpeed -= _frameAcce;
        if (_currEvent is null || Journey.HeadRemain > _currEvent.distance)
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
