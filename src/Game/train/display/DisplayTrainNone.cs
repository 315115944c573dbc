namespace Plume;

/// <summary>No other train is on its way.</summary>
public class DisplayTrainNone(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    public override void OnEnter() => Owner.StateCtrl.ClearParam();
}
