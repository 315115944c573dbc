namespace Plume;

/// <summary>The train runs backwards for a short distance.</summary>
public class TrainAstern(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private float _reduceAcce;
    private float _speedReverse;
    private float _reverseDis;
    private bool _isReduceSpeed;
    private float _targetDistance;

    public override string SoundName => "soundDrive";

    public override void OnEnter()
    {
        base.OnEnter();
        CallBack(TrainState.Astern);
        (_reduceAcce, _speedReverse, _reverseDis) = (Braking, Journey.SpeedReverse, Journey.TrainCA!.disReverse);
        _isReduceSpeed = Owner.CurrSpeed > 0;
        if (!_isReduceSpeed)
            TurnBack();
    }

    public override void OnUpdate()
    {
        Journey.ResertPostProcessVolume();
        if (_isReduceSpeed)
            StopFirst();
        else
            RunBack();
    }

    private void StopFirst()
    {
        if (Owner.CurrSpeed > 0)
        {
            Owner.CurrSpeed -= _reduceAcce;
            return;
        }
        Owner.CurrSpeed = 0;
        _isReduceSpeed = false;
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
        if (Owner.LastTrainRemainDistance - _targetDistance < _reverseDis)
            Owner.CurrSpeed = Owner.CurrSpeed < _speedReverse ? Owner.CurrSpeed + _reduceAcce : _speedReverse;
        else if (Owner.CurrSpeed < 0)
            Journey.ChangeState(TrainState.Stop, null);
        else
            Owner.CurrSpeed -= _reduceAcce;
    }
}
