namespace Plume;

/// <summary>There is no journey.</summary>
public class TrainNone(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override void OnEnter() => States.ClearParam();
}
