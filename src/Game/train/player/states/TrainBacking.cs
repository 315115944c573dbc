namespace Plume;

/// <summary>The train brakes for the station to which it has run backwards.</summary>
public class TrainBacking(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _braking;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.SetControllerAsternState(true);
        _braking = Braking;
        Lua?.TrainBacking?.Invoke();
    }

    public override void OnUpdate()
    {
        if (Owner.CurrSpeed >= _braking)
        {
            Owner.CurrSpeed -= _braking;
            return;
        }
        Owner.CurrSpeed = _braking;
        Journey.ChangeState(TrainState.Back, null);
    }
}
