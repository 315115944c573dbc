namespace Plume;

/// <summary>Owns the pins on the rails.</summary>
public class NeedleEventCtrl(EventCtrl owner) : RoadEventCtrl<TrainNeedleEvent>(owner)
{
    public override string GoName => "NeedleEvent";

    protected override string EventKey => "NeedleEvent";

    protected override string RecordKey => "NeedleEventCA";

    protected override List<PathEvent> Events => Player.CurrInfo!.needleEvents ??= [];

    public override void OnUpdate()
    {
        if (Player.FirstTrain is not null)
            WatchTrain();
    }

    public void EventFinish()
    {
        if (Current is null)
            return;
        MoveTrain();
        End(Current);
        RemoveFirst();
        Journey.ChangeState(TrainState.EventFinish, null);
    }

    public void EventNotFinish() => StepBack();

    protected override void Make(PathEvent pathEvent)
    {
        if (Owner.AfkEventFactory!.Produce(pathEvent.id) is TrainNeedleEvent made)
            Keep(pathEvent, made);
    }
}
