/// <summary>The view of a bullet with a skeletal animation.</summary>
public class BulletViewSkel(BulletViewSkelCA ca) : BulletView(ca)
{
    protected SkeletonRenderer _render = null!;

    public new BulletViewSkelCA ca => (BulletViewSkelCA)base.ca;

    public int GetSortOrder => _render.SortingOrder;

    public override void Init()
    {
        base.Init();
        _render = _view.Add<SkeletonRenderer>();
        _render.Data = resManager.GetRes<SkeletonData>(ca.resUrl, this);
    }

    public override void InitParams()
    {
        base.InitParams();
        _render.Skeleton?.Play(ca.aniName, ca.isLoop, 0);
    }

    public override void Update()
    {
        base.Update();
        _render.Skeleton?.Advance(Delta);
    }

    public override void SetSortOrder(int order) => _render.SortingOrder = order;

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, false, this);
        base.Destroy();
    }
}

/// <summary>The record of a bullet with a skeletal animation.</summary>
public class BulletViewSkelCA : BulletViewCA
{
    [Path("素材地址")] public string resUrl = "";
    [Choice("动画名称", "")] public string aniName = "";
    [Property("是否循环")] public bool isLoop = true;
}
