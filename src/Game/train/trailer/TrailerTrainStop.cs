namespace Plume;

/// <summary>The train behind has closed up.</summary>
public class TrailerTrainStop(TrailerTrainCtrl owner) : TrailerTrainBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
        Journey.LuaManager?.TrainTrailerStop?.Invoke();
    }
}
