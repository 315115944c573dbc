namespace Plume;

/// <summary>The train has reached an event on the road.</summary>
public class TrainEvent(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    private bool _isPending;

    public override void OnEnter()
    {
        base.OnEnter();
        _isPending = true;
        if (Owner.TargetSpeed > 0)
            Journey.TempTargetSpeed = Owner.TargetSpeed;
        Tell();
    }

    public override void OnUpdate() => Tell();

    private void Tell()
    {
        if (!_isPending || !IsMainPanelOpen)
            return;
        _isPending = false;
        if (NextEvent is null)
        {
            DriveOn();
            return;
        }
        try
        {
            Lua?.TrainStrikeDialogClose?.Invoke();
            var (met, ca) = Met();
            if (!ca.isAuto)
                Owner.CurrSpeed = Owner.TargetSpeed = 0;
            var path = Owner.CurrInfo!;
            Lua?.TrainEvent?.Invoke(path.targetId, met.id, met.distance, path.lineId, met.areaId, met.lv);
            if (ca.isBgm && ca.bgmId.id > 0)
                Partner.Manager<SoundManager>().CreateSound(ca.bgmId.id, "")?.Play();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error(failure.Message + failure.StackTrace);
        }
    }

    /// <summary>Of a fight and a pin, the one that the train reaches first.</summary>
    private (PathEvent Event, TrainBaseEventCA Record) Met()
    {
        var (level, needle) = (States.GetData<PathEvent>("CurrEvent"), States.GetData<PathEvent>("NeedleEvent"));
        return level is null || needle is not null && level.distance < needle.distance
            ? (needle!, States.GetData<TrainBaseEventCA>("NeedleEventCA")!)
            : (level, States.GetData<TrainBaseEventCA>("CurrBaseEventCA")!);
    }
}
