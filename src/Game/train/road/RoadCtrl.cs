namespace Plume;

/// <summary>Caches the splines of the road.</summary>
public class RoadCtrl : CtrlBase<InternalTrainManager>, IResGCKey
{
    // The road may outlive the resources when the program quits.
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private const string Folder = "Path/";

    private readonly Dictionary<string, Spline> _splines = [];

    public RoadCtrl(InternalTrainManager owner) : base(owner) => Go!.SetParent(owner.Owner, keepWorld: false);

    public override string GoName => "Road";

    public override void Init() { }

    public override void OnUpdate() { }

    // The next journey uses the same splines.
    public override void Dispose() { }

    /// <summary>The spline of a piece of the road, or null when its template is missing.</summary>
    public Spline? GetSpline(string name)
    {
        if (_splines.TryGetValue(name, out var spline))
            return spline;
        spline = Resources?.GetRes<Template>(Folder + name, this)?.Instantiate(Go).Get<Spline>();
        if (spline is null)
        {
            Log.Error("没有资源" + name);
            return null;
        }
        (spline.Owner.LocalPosition, spline.Owner.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        spline.Refresh();
        return _splines[name] = spline;
    }

    public override void Destroy()
    {
        base.Destroy();
        foreach (var name in _splines.Keys)
            Resources?.UnloadRes(Folder + name, true, this);
        Go?.Destroy();
        _splines.Clear();
    }
}
