/// <summary>A coach from outside, as dirty as the train is, with its lights and weapons.</summary>
public partial class HomeCoachSkin(HomeCoachSkinCA ca) : Product(ca)
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    private SceneObject? _fog;
    private int _layer;

    /// <summary>The number of the record's model in use, from 1; 0 if none fits the train's degree of dirt.</summary>
    public int state;

    public SceneObject? view;
    public string resPath = "";

    /// <summary>The distances from the coach's centre to its couplings.</summary>
    public float leftConnectX, RightConnectX;

    public IResGCKey? hardKey;

    public new HomeCoachSkinCA ca => (HomeCoachSkinCA)base.ca;

    /// <summary>The index in the train; -1 for none.</summary>
    public int Index { get; set; } = -1;

    /// <summary>The index among the coaches with rooms; -1 for none.</summary>
    public int InnerIndex { get; set; } = -1;

    public override void Init()
    {
        base.Init();
        hardKey = new GCKeyStruct(this, true);
    }

    public void SetIndex(int index) => Index = index;

    public void SetInnerIndex(int index) => InnerIndex = index;

    /// <summary>Shows the model that fits the train's dirt.</summary>
    public void InitView(bool loadWeapon)
    {
        var dirt = Lua.GetCoachDirtyPercent?.Invoke() ?? 0;
        state = ca.dirtySkins.FindIndex(skin => skin.dirtyPercent > dirt && skin.path != "") + 1;
        InitModel((state > 0 ? ca.dirtySkins[state - 1] : ca.dirtySkins.LastOrDefault())?.path ?? "");
        if (loadWeapon)
            LoadWeapon(-1);
    }

    public void InitModel(string path)
    {
        resPath = path;
        view = Resources.GetRes<Template>(path, hardKey)?.Instantiate(Partner.Manager<HomeTrainManager>().trainTran)
            ?? throw new KeyNotFoundException($"The coach {ca.DebugName()} has no model '{path}'.");
        _fog = view.Find("Fog");
        (view.Position, view.LocalScale) = (Vector3.Zero, Vector3.One);
        leftConnectX = (float)ca.leftPointX + (float)ca.skinSize / 2;
        RightConnectX = (float)ca.rightPointX + (float)ca.skinSize / 2;
    }

    public void ReloadView()
    {
        UnLoadModel();
        InitView(true);
        SetLayer(_layer);
    }

    public void SetLayer(int layer)
    {
        _layer = layer;
        foreach (var thing in Things())
            thing.Layer = layer;
    }

    public void SetRightDir()
    {
        if (view is not null)
            view.Rotation = Quaternion.LookRotation(-Vector3.Right);
    }

    public void SetParent(SceneObject? parent) => view?.SetParent(parent);

    public void SetPosition(Vector3 pos)
    {
        if (Alive(view))
            view.LocalPosition = pos;
    }

    public Vector3 GetPosition() => view!.LocalPosition;

    public void SetActive(bool isActive)
    {
        if (Alive(view))
            view.SetActive(isActive);
    }

    public SceneObject? GetSceneObject() => view;

    /// <summary>Shows the steam and smoke of a broken coach.</summary>
    public void BreakDown() => _fog?.SetActive(true);

    public void Revert() => _fog?.SetActive(false);

    public override void RecyclePrivate()
    {
        UnLoadModel();
        base.RecyclePrivate();
    }

    private void UnLoadModel()
    {
        RemoveWeapon(-1);
        Resources.UnloadRes(resPath, true, hardKey);
        view?.Destroy();
        if (_lightEffect is not null)
            Resources.UnloadRes(LightEffect, true, this);
        (_lightEffect, view, _fog) = (null, null, null);
    }

    private IEnumerable<SceneObject> Things()
    {
        if (!Alive(view) || !view.Active)
            yield break;
        var waiting = new Stack<SceneObject>([view]);
        while (waiting.TryPop(out var thing))
        {
            yield return thing;
            foreach (var child in thing.Children)
                if (child.Active)
                    waiting.Push(child);
        }
    }
}

/// <summary>How a coach looks from outside.</summary>
public class HomeCoachSkinCA : CABase
{
    /// <summary>Its models, from the dirtiest to the cleanest.</summary>
    [Property("车厢脏皮肤列表(清洁度从低到高配置)", Columns = "dirtyPercent#path")] public List<HomeCoachDirtySkin> dirtySkins = [];

    [Property("左连接点偏移")] public double leftPointX;
    [Property("右连接点偏移")] public double rightPointX;

    /// <summary>Along the train.</summary>
    [Property("车厢尺寸")] public double skinSize;

    [Property("玻璃名字", Columns = "name")] public List<HomeCoachGlassName> glassNames = [];

    /// <summary>The positions of weapons.</summary>
    [Property("栏位坐标", Columns = "x#y#z")] public List<HomeWeaponPos> homeWeaponPosList = [];
}
