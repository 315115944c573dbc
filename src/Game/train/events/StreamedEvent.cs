using Plume;

/// <summary>Something beside the road whose model is loaded only while the camera is near.</summary>
public abstract class StreamedEvent(TrainBaseEventCA ca) : TrainBaseEvent(ca), IStreamObj
{
    protected static LuaManager _luaManager => Partner.Manager<LuaManager>();

    protected InternalTrainManager? _realTrainManager;

    /// <summary>The model while it is loaded.</summary>
    protected SceneObject? _instance;

    private SceneObject? _ui;

    public ObjState ObjState { get; set; }

    public bool IsInCamera
    {
        get => Rig?.IsInCamera(View!.Position) == true;
        set { }
    }

    public bool IsOutCamera => Rig?.IsOutCamera(View!.Position) != false;

    /// <summary>The UI above the model.</summary>
    public SceneObject? UI => Alive(_ui) ? _ui : _ui = GetChild()?.Find("UI");

    protected InnerTrainCtrl? _trainCtrl => _realTrainManager?.InnerTrainCtrl;

    /// <summary>The rig of the map's camera; null while the map or the event's object isn't loaded.</summary>
    private FreeCamera? Rig => Alive(View) && _realTrainManager is { IsInTrainMap: true, FreeCamera: { } rig } && Alive(rig) ? rig : null;

    public override void Init()
    {
        base.Init();
        _realTrainManager = Partner.Manager<TrainManager>().InternalTrainManager;
        View = new SceneObject("model");
    }

    public virtual void UnLoadStream()
    {
        if (ObjState != ObjState.Loaded)
            return;
        ResManager.UnloadRes(resPath, true, this);
        _instance?.Destroy();
        (_instance, _ui) = (null, null);
        ObjState = ObjState.UnLoad;
    }

    public override void UnLoadRes() => UnLoadStream();

    public virtual void OnUpdate() { }

    public virtual void OnClickDown(object? obj) { }

    public override void Destroy()
    {
        UnLoadStream();
        resPath = "";
        base.Destroy();
    }

    /// <summary>Turns the UI above the model towards the camera.</summary>
    internal void TurnUI()
    {
        if (UI is { } ui && Alive(_realTrainManager?.TranCamera) && _realTrainManager.TranCamera.Child(0) is { } camera)
            ui.Rotation = Quaternion.LookRotation(ui.Position - camera.Position);
    }

    /// <summary>Makes the model clickable.</summary>
    protected void TakeClicks()
    {
        if (View?.GetBelow<TouchHandler>(includeInactive: true) is { } touch)
            (touch.data, touch.clickDownAction) = (this, OnClickDown);
    }

    protected bool IsMasked => _realTrainManager?.EventCtrl.IsMaskEvent == true;
}
