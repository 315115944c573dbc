namespace Plume;

/// <summary>The other train runs at its speed.</summary>
public class DisplayTrainRunning(DisplayTrainCtrl owner) : DisplayTrainBase(owner)
{
    public override void OnUpdate()
    {
        Owner.CheckStop();
        Owner.CheckArrival();
    }
}
