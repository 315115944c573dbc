namespace Plume;

/// <summary>The train has stopped at the station where it started.</summary>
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

/// <summary>The event on the road is finished.</summary>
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

/// <summary>The train has stopped on the road.</summary>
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
