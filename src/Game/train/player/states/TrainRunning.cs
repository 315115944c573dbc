namespace Plume;

/// <summary>The train runs at its speed and sways now and then.</summary>
public class TrainRunning(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private const float Near = 0.02f;

    private float _shakeInterval;
    private float _untilShake;

    public override string SoundName => "soundDrive";

    public override void OnEnter()
    {
        base.OnEnter();
        _shakeInterval = _untilShake = (float)Journey.TrainCA!.trainShakeTime;
    }

    public override void OnUpdate()
    {
        _untilShake -= Clock.Delta;
        Journey.ResertPostProcessVolume();
        if (_untilShake < 0)
        {
            _untilShake = _shakeInterval;
            Owner.RandomShake();
        }
        if (MathF.Abs(Owner.CurrSpeed - Owner.TargetSpeed) > Near)
            Owner.CurrSpeed = Owner.TargetSpeed;
    }
}
