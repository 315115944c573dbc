namespace Plume;

/// <summary>The train runs backwards for a short distance.</summary>
public class TrainAstern(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _speedStep;
    private float _speedReverse;
    private float _reverseDistance;
    private bool _isBraking;
    private float _targetDistance;

    public override string SoundName => "soundDrive";

    public override void OnEnter()
    {
        base.OnEnter();
        Journey.FadeRushEffects();
        CallBack(TrainState.Astern);
        (_speedStep, _speedReverse, _reverseDistance) = (Braking, Journey.SpeedReverse, Journey.TrainCA!.disReverse);
        _isBraking = Owner.CurrSpeed > 0;
        if (!_isBraking)
            TurnBack();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (_isBraking)
            StopFirst();
        else
            RunBack();
    }

    private void StopFirst()
    {
        if (Owner.CurrSpeed > 0)
        {
            Owner.CurrSpeed -= _speedStep;
            return;
        }
        Owner.CurrSpeed = 0;
        _isBraking = false;
        TurnBack();
        TellStop(true);
    }

    private void TurnBack()
    {
        Owner.SetControllerAsternState(true);
        _targetDistance = Owner.LastTrainRemainDistance;
    }

    private void RunBack()
    {
        if (Owner.LastTrain is { PathIndex: 0 } last && MathF.Abs(last.Position - last.StartPosition) <= Owner.DecelerationDistance)
        {
            Journey.ChangeState(TrainState.Backing, null);
            return;
        }
        if (Owner.LastTrainRemainDistance - _targetDistance < _reverseDistance)
            Owner.CurrSpeed = Owner.CurrSpeed < _speedReverse ? Owner.CurrSpeed + _speedStep : _speedReverse;
        else if (Owner.CurrSpeed < 0)
            Journey.ChangeState(TrainState.Stop, null);
        else
            Owner.CurrSpeed -= _speedStep;
    }
}
