namespace Plume;

/// <summary>The train stands where it came from.</summary>
public class TrainBack(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override string SoundName => "soundStop";

    public override void OnEnter()
    {
        base.OnEnter();
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
        Lua?.TrainBack?.Invoke();
    }
}
