namespace Plume;

/// <summary>The train behind gathers speed.</summary>
public class TrailerTrainAddSpeed(TrailerTrainCtrl owner) : TrailerTrainBase(owner)
{
    private float _frameAcce;

    public override void OnEnter()
    {
        base.OnEnter();
        _frameAcce = Owner.SpeedAdd * GameSetting.Instance.frameTime;
    }

    public override void OnUpdate()
    {
        if (Owner.CurrSpeed < Owner.TargetSpeed)
        {
            Owner.CurrSpeed += _frameAcce;
            return;
        }
        Owner.CurrSpeed = Owner.TargetSpeed;
        Owner.StateCtrl.ChangeState(TrailerTrainState.Running, false);
    }
}
