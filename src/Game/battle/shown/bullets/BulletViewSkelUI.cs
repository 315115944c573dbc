/// <summary>The view of a bullet on the canvas with a skeletal animation.</summary>
public class BulletViewSkelUI(BulletViewSkelCA ca) : BulletView(ca)
{
    private const string MatPath = "Shader/Skel/SkeletonGraphicDefault";

    private SkeletonGraphic _ani = null!;

    public new BulletViewSkelCA ca => (BulletViewSkelCA)base.ca;

    public override void Init()
    {
        base.Init();
        _container.Add<RectLayout>();
        _ani = _view.Add<SkeletonGraphic>();
        (_ani.IsAutomatic, _ani.CatchesPointer) = (false, false);
        _ani.Material = resManager.GetRes<Material>(MatPath, this);
        _ani.Data = resManager.GetRes<SkeletonData>(ca.resUrl, this);
    }

    public override void InitParams()
    {
        base.InitParams();
        SetParent(Partner.Manager<UIManager>().GetCanvas());
        _ani.Skeleton?.Play(ca.aniName, ca.isLoop, 0);
    }

    public override void Update()
    {
        base.Update();
        _ani.Skeleton?.Advance(Delta);
        if (Owner is not { } bullet)
            return;
        var scale = bullet.curScale * (float)ca.scale;
        SetScale(scale, scale, 1);
    }

    public override void Destroy()
    {
        resManager.UnloadResByType(MatPath, ResManager.ResType.Material, this);
        resManager.UnloadRes(ca.resUrl, false, this);
        base.Destroy();
    }
}
