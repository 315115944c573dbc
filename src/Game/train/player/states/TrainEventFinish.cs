namespace Plume;

/// <summary>What was on the road is settled.</summary>
public class TrainEventFinish(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        CallBack(TrainState.EventFinish);
    }
}
