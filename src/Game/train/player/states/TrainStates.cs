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

/// <summary>What was on the road is settled.</summary>
public class TrainEventFinish(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        CallBack(TrainState.EventFinish);
    }
}

/// <summary>There is no journey.</summary>
public class TrainNone(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    public override void OnEnter() => States.ClearParam();
}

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
