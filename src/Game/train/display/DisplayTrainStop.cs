namespace Plume;

/// <summary>The other train stands.</summary>
public class DisplayTrainStop(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
    }
}
