namespace Plume;

/// <summary>The train runs at its speed and sways now and then.</summary>
public class TrainRunning(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private const float Near = 0.02f;

    private float _trainShakeTime;
    private float _curTrainShakeTime;

    public override string SoundName => "soundDrive";

    public override void OnEnter()
    {
        base.OnEnter();
        _trainShakeTime = _curTrainShakeTime = (float)Journey.TrainCA!.trainShakeTime;
    }

    public override void OnUpdate()
    {
        _curTrainShakeTime -= Clock.Delta;
        Journey.ResertPostProcessVolume();
        if (_curTrainShakeTime < 0)
        {
            _curTrainShakeTime = _trainShakeTime;
            Owner.RandomShake();
        }
        if (MathF.Abs(Owner.CurrSpeed - Owner.TargetSpeed) > Near)
            Owner.CurrSpeed = Owner.TargetSpeed;
    }
}
