namespace Plume;

/// <summary>A state in which the crew says a few things, one after the other, until the train has come to the fight.</summary>
public abstract class StrikeSteps(InnerTrainCtrl owner) : StrikeBase(owner)
{
    private double _lastStepTime;
    private int _step;

    protected abstract int Count { get; }

    public override void OnEnter()
    {
        base.OnEnter();
        _step = 0;
        Next();
    }

    public override void OnUpdate()
    {
        var isDue = _step < Count && Clock.RealNow - _lastStepTime > Journey.TrainCA!.strikeTipCd;
        if (Journey.CurrTrainState == TrainState.Event)
            Change(StrikeState.None);
        if (isDue)
            Next();
    }

    protected abstract void Say(int step);

    private void Next()
    {
        _lastStepTime = Clock.RealNow;
        Say(_step++);
    }
}
