namespace Plume;

/// <summary>Owns the fights on the rails.</summary>
public class LevelCtrl(EventCtrl owner) : RoadEventCtrl<TrainLevelEvent>(owner)
{
    /// <summary>The distance at which the guns begin to turn, a little before their target comes into sight and they fire.</summary>
    private const float GunRange = 16;

    /// <summary>The fights that count as won, and are hidden, until the server has answered.</summary>
    private readonly List<TrainLevelEvent?> _unconfirmed = [];

    public override string GoName => "Level";

    public override int EventIndex
    {
        get => base.EventIndex;
        set
        {
            Player.StrikeStateCtrl.ChangeState(StrikeState.None, false);
            base.EventIndex = value;
        }
    }

    protected override string EventKey => "CurrEvent";

    protected override string RecordKey => "CurrBaseEventCA";

    protected override List<PathEvent> Events => Player.CurrInfo!.events ??= [];

    private static bool IsMapActive => World.Active.Name == MainManager.TRAIN_MAP_SCENE_NAME;

    /// <summary>Creates the foes and places them on the rails.</summary>
    public void InitSingleRoad(PathEvent pathEvent)
    {
        try
        {
            if (Owner.AfkEventFactory!.Produce(pathEvent.id) is not TrainLevelEvent made)
            {
                Log.Error($"LevelCtrl::无法从AfkEventFactory找到产品{pathEvent.id}，请检查配置");
                return;
            }
            Keep(pathEvent, made);
            made.LoadRes();
            var view = made.GetView()!;
            RoadPlace.Put(view, Go, Journey, pathEvent.distance, (float)made.ca.modelOffset);
            made.GetChild()!.LocalPosition = new(-(float)Journey.TrainCA!.offset, 0, 0);
            view.Name = $"{pathEvent.id}:{pathEvent.distance}";
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"LevelFactory中{pathEvent.id} 中资源有问题，{failure.Message} \n {failure.StackTrace}");
        }
    }

    /// <summary>Changes the foes' animation once the train is near enough.</summary>
    public void SetEventAnim(TrainEventState state)
    {
        if (CurrEvent is { } met && Current is { ca.isPlay: true } shown && Journey.HeadRemain < met.distance + shown.ca.disAnim)
            shown.ChangeState(state);
    }

    public override void OnUpdate()
    {
        if (CurrEvent is null || Current is null || Player.FirstTrain is null)
            return;
        if (!Journey.IsInTrainMap)
            SetEventAnim(TrainEventState.Stand);
        else if (Current.CurrEventState != TrainEventState.Stand)
            SetEventAnim(TrainEventState.Play);
        Player.Aim(Journey.IsInTrainMap && Journey.HeadRemain < CurrEvent.distance + GunRange ? Current.GetChild() : null);
        if (Journey.CurrTrainState == TrainState.Event || IsMapActive && IsRamming())
            return;
        WatchTrain();
    }

    public void EventFinish()
    {
        // After EventMaybeFinish the train has been moved already, and the current fight is a later one.
        if (_unconfirmed.Count > 0)
        {
            End(_unconfirmed[0]);
            _unconfirmed.RemoveAt(0);
        }
        else
        {
            MoveTrain();
            End(Current);
        }
        RemoveFirst();
    }

    public void EventMaybeFinish()
    {
        MoveTrain();
        Current?.UnLoadRes();
        _unconfirmed.Add(Current);
        Log.Info("事件成功假装移除..." + CurrEvent?.id);
        EventIndex++;
        TellNext();
    }

    public void EventNotFinish()
    {
        StepBack();
        Current?.LoadRes();
        if (_unconfirmed.Count > 0)
            _unconfirmed.RemoveAt(_unconfirmed.Count - 1);
    }

    public override void Dispose()
    {
        base.Dispose();
        _unconfirmed.Clear();
    }

    protected override void Make(PathEvent pathEvent)
    {
        InitSingleRoad(pathEvent);
        SetEventAnim(TrainEventState.Stand);
    }

    /// <summary>
    /// Prepares the ram in time; while it is in use, nothing else stops the train. The ram's strength depends on the train's speed, so a train
    /// that halts on the way has to drive on first.
    /// </summary>
    private bool IsRamming()
    {
        var ram = Player.StrikeStateCtrl;
        if (ram.CurrStrikeState == StrikeState.None && Player.TargetSpeed > 0 && Current!.ca.weaponDistance + CurrEvent!.distance > Journey.HeadRemain)
            ram.ChangeState(StrikeState.Trigger, false);
        return ram.CurrStrikeState == StrikeState.Start;
    }
}
