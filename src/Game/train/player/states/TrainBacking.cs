namespace Plume;

/// <summary>The train brakes for the station to which it has run backwards.</summary>
public class TrainBacking(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _reduceAcce;

    public override string SoundName => "soundBrake";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.SetControllerAsternState(true);
        _reduceAcce = Braking;
        Lua?.TrainBacking?.Invoke();
    }

    public override void OnUpdate()
    {
        if (Owner.CurrSpeed >= _reduceAcce)
        {
            Owner.CurrSpeed -= _reduceAcce;
            return;
        }
        Owner.CurrSpeed = _reduceAcce;
        Journey.ChangeState(TrainState.Back, null);
    }
}
