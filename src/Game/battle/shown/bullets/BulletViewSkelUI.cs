/// <summary>The view of a bullet on the canvas with a skeletal animation.</summary>
public class BulletViewSkelUI(BulletViewSkelCA ca) : BulletView(ca)
{
    private const string MaterialPath = "Shader/Skel/SkeletonGraphicDefault";

    private SkeletonGraphic _graphic = null!;

    public new BulletViewSkelCA ca => (BulletViewSkelCA)base.ca;

    public override void Init()
    {
        base.Init();
        _container.Add<RectLayout>();
        _graphic = _view.Add<SkeletonGraphic>();
        (_graphic.IsAutomatic, _graphic.CatchesPointer) = (false, false);
        _graphic.Material = resManager.GetRes<Material>(MaterialPath, this);
        _graphic.Data = resManager.GetRes<SkeletonData>(ca.resUrl, this);
    }

    public override void InitParams()
    {
        base.InitParams();
        SetParent(Partner.Manager<UIManager>().GetCanvas());
        _graphic.Skeleton?.Play(ca.aniName, ca.isLoop, 0);
    }

    public override void Update()
    {
        base.Update();
        _graphic.Skeleton?.Advance(Delta);
        if (Owner is not { } bullet)
            return;
        var scale = bullet.curScale * (float)ca.scale;
        SetScale(scale, scale, 1);
    }

    // The canvas has a camera of its own, so the figure lies where the battle's camera sees the bullet.
    public override void SetPosition(float x, float y, float z)
    {
        if (Camera.Main?.WorldToScreen(new(x, y, z)) is { } seen && _container.GetAbove<Canvas>() is { Owner.Rect: { } rect } canvas && canvas.ToLocal(rect, new(seen.x, seen.y)) is { } place)
            base.SetPosition(place.x, place.y, 0);
    }

    public override void Destroy()
    {
        resManager.UnloadResByType(MaterialPath, ResManager.ResType.Material, this);
        resManager.UnloadRes(ca.resUrl, false, this);
        base.Destroy();
    }
}
