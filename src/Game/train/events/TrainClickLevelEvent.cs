using Plume;

/// <summary>A place beside the road where people ask for help.</summary>
public class TrainClickLevelEvent(TrainClickLevelEventCA ca) : StreamedEvent(ca)
{
    private const string TooFar = "80602088";

    public new TrainClickLevelEventCA ca => (TrainClickLevelEventCA)base.ca;

    public int Index { get; set; }

    public int EventId { get; private set; }

    public int AreaId { get; private set; }

    /// <summary>The key of the place in scripts.</summary>
    public string Key { get; set; } = "";

    /// <summary>The path of the model that is shown, for messages.</summary>
    internal string ModelPath => resPath;

    protected virtual string ModelToShow => ca.ModePath;

    public virtual void SetInfo(int eventId, int index, int areaId, SceneObject? parent) =>
        (EventId, Index, AreaId, ObjState) = (eventId, index, areaId, ObjState.UnLoad);

    public void SetBounds(Vector3 position) { }

    public override void LoadRes()
    {
        if (ObjState == ObjState.Loaded)
            return;
        ObjState = ObjState.Loaded;
        if (Show())
            UI?.SetActive(ca.isShowUI);
    }

    /// <summary>Makes scripts close the UI of a place that the train has left.</summary>
    public override void OnUpdate()
    {
        if (ObjState == ObjState.Loaded && _realTrainManager!.IsInTrainMap && UI is { Active: true } && _trainCtrl?.FirstTrain is not null && HowFar > ca.getBoxDis)
            _luaManager.TrainCloseClickLevelEventUI?.Invoke();
    }

    public override void OnClickDown(object? obj)
    {
        if (IsMasked)
            return;
        if (HowFar <= ca.getBoxDis)
            Report();
        else
            _luaManager.OpenTips?.Invoke(TooFar, false);
    }

    protected virtual void Report() => _luaManager.TrainClickLevelEvent?.Invoke(EventId, Index, AreaId, Key, UI!);

    protected void StopTrain() => _trainCtrl?.StateCtrl.ChangeState(TrainState.Stopping, false);

    /// <summary>Creates the model; false when it can't be loaded.</summary>
    protected bool Show()
    {
        try
        {
            if (!Alive(View))
                View = new SceneObject(Index.ToString());
            resPath = ModelToShow;
            Animate(Place(_instance = MakeModel(resPath, this)));
            TakeClicks();
            return true;
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"{ca.id}AfkEventFactory 加载失败{ca.ModePath}bug信息和堆栈信息{failure.Message}\n{failure.StackTrace}");
            return false;
        }
    }

    private float HowFar => _trainCtrl?.FirstTrain is { } first ? Vector3.Distance(first.Controller.Owner.Position, View!.Position) : float.MaxValue;
}

/// <summary>A place beside the road where a fight can be had.</summary>
public class TrainClickLevelEventCA : TrainBaseEventCA;
