namespace Plume;

/// <summary>The other train brakes.</summary>
public class DisplayTrainStopping(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    private float _frameAcce;

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.TargetSpeed = 0;
        _frameAcce = Owner.SpeedDec * GameSetting.Instance.frameTime;
    }

    public override void OnUpdate()
    {
        Owner.CheckArrival();
        if (Owner.CurrSpeed < Owner.TargetSpeed)
        {
            Owner.CurrSpeed = Owner.TargetSpeed;
            Owner.StateCtrl.ChangeState(DisplayTrainState.Stop, false);
        }
        else
            Owner.CurrSpeed = Owner.CurrSpeed <= 0 ? 0 : Owner.CurrSpeed - _frameAcce;
    }
}
