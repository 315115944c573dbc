namespace R.MapEvent;

// The pins of the map, and their click handlers.
public partial class MapSessionManager
{
    internal const string PinRoot = "Env_UI";

    private const string DefaultPinPath = "Environment/Env_UI/Env_Icon/Env_UI_Icon_Stop";

    private readonly List<SceneObject> _globalPins = [];
    private readonly List<MapNeedleCA> _globalNeedleCAs = [];

    /// <summary>The data that a pin's click handler receives.</summary>
    public struct TouchCallbackArgs
    {
        public int needleId;

        /// <summary>The id of the record that it runs; -1 for none.</summary>
        public int caid;

        public object? args;
        public int type;
        public object? debugInfo;
    }

    /// <summary>Adds a pin of the map itself.</summary>
    public void SetGlobalNeedle(int mapNeedleId)
    {
        if (mapNeedleId == -1 || CBus.Instance.GetCA(mapNeedleId) is not MapNeedleCA { neddleName: not "", neddlePos: not "" } ca)
            return;
        var root = World.Find(PinRoot) ?? new SceneObject(PinRoot);
        if (root.Find(ca.neddleName) is not null || CreateNeddle(ca) is not { } pin)
            return;
        pin.SetActive(ca.defaultVisible && CheckNeedleShow(ca.id));
        _globalPins.Add(pin);
        _globalNeedleCAs.Add(ca);
    }

    public SceneObject? GetGlobalNeddleByIndex(int index) => _globalPins.Get(index);

    public void SetGlobalNeddlesVisible(bool visible)
    {
        for (var index = 0; index < _globalPins.Count; index++)
            SetGlobalNeddlesVisibleByIndex(index, visible);
    }

    public void SetGlobalNeddlesVisibleByIndex(int index, bool visible)
    {
        if (index >= 0 && index < _globalPins.Count && Alive(_globalPins[index]))
            _globalPins[index].SetActive(visible && CheckNeedleShow(_globalNeedleCAs[index].id));
    }

    /// <summary>Forgets the map's pins. One that stays in the scene keeps its click handler, since it isn't created again there.</summary>
    public void ClearGlobalNeedles()
    {
        foreach (var pin in _globalPins)
        {
            if (!Alive(pin) || pin.GetBelow<TouchHandler>(includeInactive: true) is not { } touch)
                continue;
            if (touch.data is TouchCallbackArgs { type: 1 })
                pin.Destroy();
            else
                touch.clickClickAction = null;
        }
        _globalPins.Clear();
        _globalNeedleCAs.Clear();
    }

    public bool CheckNeedleShow(int mapNeedleId) => Lua.CheckNeedleShow?.Invoke(mapNeedleId) == true;

    public SceneObject? CreateNeddle(MapNeedleCA ca)
    {
        var path = ca.neddleUrl == "" ? DefaultPinPath : ca.neddleUrl;
        if (Partner.Manager<ResManager>().GetRes<Template>(path) is not { } template)
            return null;
        var pin = template.Instantiate(World.Find(PinRoot));
        (pin.Name, pin.Position) = (ca.neddleName, new(ca.neddlePosX, ca.neddlePosY, ca.neddlePosZ));
        if (pin.Child(0)?.Get<TouchHandler>() is { } touch)
        {
            touch.data = new TouchCallbackArgs { needleId = ca.id, caid = ca.triggerOrder.id, args = ca.triggerArgs };
            touch.clickUpAction = OnClickNeddle;
        }
        return pin;
    }

    public virtual void OnClickNeddle(object? args)
    {
        if (args is not TouchCallbackArgs touched)
            return;
        if (touched.caid != -1)
            ApplyProduct(touched.caid, touched.args, null, null, null);
        if (Journey?.InnerTrainCtrl?.FirstTrain is { CurrInfo: { } path } first)
            Lua.NeedClickCheck?.Invoke(touched.needleId, path.targetId, MathF.Abs(first.TargetPosition - first.Position));
    }

    /// <summary>Runs the record of a pin at which the train has stopped.</summary>
    public void InvokeNeedleEvent(int eventId)
    {
        if (eventId == -1)
            return;
        var ca = CBus.Instance.GetCA(eventId) as TrainNeedleEventCA ?? throw new KeyNotFoundException($"{eventId} isn't a pin on the rails.");
        if (ca.triggerOrder.GetCA() is { } trigger)
            ApplyProduct(trigger, ca.triggerArgs, null, null, null);
    }

    public void onEnterFrame()
    {
        if (World.Active.Name == MainManager.TRAIN_MAP_SCENE_NAME)
            LookAt();
    }

    /// <summary>Turns all pins towards the camera, and hides those that are too near.</summary>
    public void LookAt()
    {
        if (_globalPins.Count == 0 && currentSession is null || MapCamera is not { } camera)
            return;
        foreach (var pin in _globalPins)
        {
            if (!Alive(pin) || !pin.Active)
                continue;
            if (global::Util.CheckOutOfDistance2D(camera.Owner.Position, pin.Position, MathF.Sqrt(camera.FieldOfView)))
                Face(pin, camera.Owner);
            else
                pin.SetActive(false);
        }
        currentSession?.NeddlesLookAt(camera.Owner);
    }

    internal static void Face(SceneObject pin, SceneObject target)
    {
        var direction = target.Position - pin.Position;
        pin.LocalEulerAngles = pin.LocalEulerAngles with { y = Quaternion.LookRotation(direction with { y = 0 }).EulerAngles.y };
    }
}
