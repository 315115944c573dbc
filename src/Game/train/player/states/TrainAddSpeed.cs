namespace Plume;

/// <summary>The train accelerates; one that runs backwards stops first.</summary>
public class TrainAddSpeed(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _acceleration;
    private float _braking;
    private bool _isAstern;

    public override string SoundName => "soundDrive";

    public override void OnEnter()
    {
        base.OnEnter();
        (_acceleration, _braking) = (Acceleration, Braking);
        _isAstern = Owner.FirstTrain is InnerTrain { IsAstern: true };
    }

    public override void OnUpdate()
    {
        if (_isAstern)
            StopFirst();
        else if (Owner.CurrSpeed < Owner.TargetSpeed)
            Owner.CurrSpeed += _acceleration;
        else
        {
            Owner.CurrSpeed = Owner.TargetSpeed;
            States.ChangeState(TrainState.Running, false);
        }
    }

    private void StopFirst()
    {
        if (Owner.CurrSpeed > 0)
        {
            Owner.CurrSpeed -= _braking;
            return;
        }
        Owner.CurrSpeed = 0;
        Owner.SetControllerAsternState(false);
        _isAstern = false;
    }
}
