namespace Plume;

/// <summary>The train stands on the road.</summary>
public class TrainStop(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override string SoundName => "soundStop";

    public override void OnEnter()
    {
        ReadSilence();
        base.OnEnter();
        var wasAstern = Owner.FirstTrain is InnerTrain { IsAstern: true };
        Owner.SetControllerAsternState(false);
        Owner.CurrSpeed = Owner.TargetSpeed = 0;
        TellStop(wasAstern);
    }
}
