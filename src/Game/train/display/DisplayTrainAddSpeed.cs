namespace Plume;

/// <summary>The other train gathers speed.</summary>
public class DisplayTrainAddSpeed(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    private float _frameAcce;

    public override void OnEnter()
    {
        base.OnEnter();
        _frameAcce = Owner.SpeedAdd * GameSetting.Instance.frameTime;
    }

    public override void OnUpdate()
    {
        if (Owner.CurrSpeed >= Owner.TargetSpeed)
        {
            Owner.CurrSpeed = Owner.TargetSpeed;
            Owner.StateCtrl.ChangeState(DisplayTrainState.Running, false);
            return;
        }
        Owner.CurrSpeed += _frameAcce;
        Owner.CheckStop();
        Owner.CheckArrival();
    }
}
