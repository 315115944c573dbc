using tarn.home;

/// <summary>Something small that lives in a piece of furniture.</summary>
public class HomeCreature(HomeCreatureCA ca) : Product(ca)
{
    protected static ResManager _resManager => Partner.Manager<ResManager>();
    protected static HomeManager _homeManager => Partner.Manager<HomeManager>();

    public SkeletonRenderer? _animation;
    public bool isLoaded;
    public HomeFurniture? owner;
    public SceneObject? _view;
    public string resPath = "";

    public new HomeCreatureCA ca => (HomeCreatureCA)base.ca;

    /// <summary>Its index in the furniture; −1 for none.</summary>
    public int Index { get; set; } = -1;

    public override void InitParams()
    {
        base.InitParams();
        LoadRes();
    }

    public virtual void Update() { }

    public virtual void FixedUpdate() { }

    public virtual void LoadRes()
    {
        if (isLoaded)
            return;
        isLoaded = true;
        if (Alive(_view))
        {
            _view.SetActive(true);
            return;
        }
        _view = new SceneObject("model");
        _animation = _view.Add<SkeletonRenderer>();
        if (!string.IsNullOrEmpty(resPath))
            _resManager.UnloadRes(resPath, false, this);
        resPath = ca.resDir;
        _animation.Data = _resManager.GetSkeletonData(resPath, this);
        _animation.IsAutomatic = true;
        _animation.SortingOrder = -1;
        AddTouch(_view);
    }

    public virtual void Hide()
    {
        if (!isLoaded)
            return;
        isLoaded = false;
        if (!Alive(_view))
            return;
        _view.SetActive(false);
        _view.SetParent(null);
    }

    public virtual void OnClickDownAction(object? data) { }

    public virtual void OnClickUpAction(object? data) { }

    public virtual void SetOwner(HomeFurniture furniture)
    {
        owner = furniture;
        _view!.SetParent(furniture.viewPart.CreatureHolder);
        _view.LocalPosition = Vector3.Zero;
    }

    public virtual void SetLocalPostion(Vector3 pos) => _view!.LocalPosition = pos;

    public virtual SceneObject? GetTran() => _view;

    public HomeFurniture? GetOwner() => owner;

    public void CloneData(HomeCreature creature) => Index = creature.Index;

    public override void RecyclePrivate()
    {
        Hide();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        Hide();
        _resManager.UnloadRes(resPath, IsTemplate, this);
        resPath = "";
        owner = null;
        if (Alive(_view))
            _view.Destroy();
        _view = null;
        base.Destroy();
    }

    private protected virtual bool IsTemplate => false;

    private void AddTouch(SceneObject view)
    {
        var touch = view.GetOrAdd<TouchHandler>();
        (touch.data, touch.clickDownAction, touch.clickUpAction) = (this, OnClickDownAction, OnClickUpAction);
        var box = view.GetOrAdd<BoxCollider>();
        box.Size = new(ca.boundX > 0 ? (float)ca.boundX : box.Size.x, ca.boundY > 0 ? (float)ca.boundY : box.Size.y, box.Size.z);
        view.GetOrAdd<HitBox>().Size = box.Size;
    }
}

/// <summary>A small creature and the size of its hit box.</summary>
public class HomeCreatureCA : CABase
{
    [Path("资源路径")] public string resDir = "";
    [Property("宽度")] public double boundX;
    [Property("高度")] public double boundY;
}
