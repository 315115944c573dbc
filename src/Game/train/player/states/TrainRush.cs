namespace Plume;

/// <summary>The train runs as fast as it can, for a while.</summary>
public class TrainRush(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private const float Near = 0.1f;

    private float _acceleration;
    private float _braking;
    private float _rushTime;
    private float _passTime;
    private float _delayTime;
    private bool _isDelayComplete;
    private bool _isSwitching;

    public override string SoundName => "soundDrive";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.SetControllerAsternState(false);
        Lua?.TrainRushEnter?.Invoke();
        _acceleration = Acceleration * (Journey.TrainCA!.GetValue("accelerationRatio") is double ratio ? (float)ratio : 1);
        _braking = Braking;
        (_rushTime, _passTime) = (States.GetData<float>("rushTime"), States.GetData<float>("passTime"));
        _delayTime = (float)Journey.TrainCA.rushDelay;
        _isDelayComplete = _isSwitching = false;
        Journey.StartRushEffects();
    }

    public override void OnUpdate()
    {
        _isSwitching |= !Journey.IsInTrainMap;
        if (_delayTime > 0)
        {
            _delayTime -= Clock.Step;
            Journey.SetPostProcessVolume();
            return;
        }
        if (!_isDelayComplete)
        {
            _isDelayComplete = true;
            Show();
            Lua?.TrainRushDelayComplete?.Invoke();
        }
        if (MathF.Abs(Owner.CurrSpeed - Owner.TargetSpeed) > Near)
            Owner.CurrSpeed += Owner.CurrSpeed < Owner.TargetSpeed ? _acceleration : -_braking;
        if (_passTime > 0)
            GoOn();
        _passTime -= Clock.Step;
        if (_passTime < 0)
            End();
    }

    public override void OnLeave()
    {
        base.OnLeave();
        Lua?.TrainRush?.Invoke(0, _rushTime);
        Journey.SetSpeedEffect(false);
        Journey.FadeRushEffects();
        Journey.ResertPostProcessVolume();
        Lua?.TrainRushLeave?.Invoke();
        Lua?.TrainRushEffectShow?.Invoke(false);
    }

    private void GoOn()
    {
        Lua?.TrainRush?.Invoke(_passTime, _rushTime);
        if (!Journey.IsInTrainMap)
            return;
        if (_isSwitching)
        {
            _isSwitching = false;
            Show();
        }
        Journey.SetPostProcessVolume();
    }

    private void Show()
    {
        if (Alive(Journey.FreeCamera))
            Journey.FreeCamera.Shake();
        Journey.SetSpeedEffect(true);
        Journey.SetBrakeEffect(false);
        Journey.StartRushEffects();
        Lua?.TrainRushEffectShow?.Invoke(true);
    }

    private void End()
    {
        if (Owner.CurrSpeed > Owner.TargetSpeed)
        {
            States.SetData("isRushReduce", true);
            Journey.ChangeState(TrainState.ReduceSpeed, null);
            return;
        }
        Owner.CurrSpeed = Owner.TargetSpeed;
        Journey.ChangeState(TrainState.Running, null);
    }
}
