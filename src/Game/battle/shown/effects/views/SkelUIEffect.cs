/// <summary>A skeletal animation on a canvas. It continues while the battle is paused.</summary>
public class SkelUIEffect(SkelEffectCA ca) : EffectBase(ca)
{
    private static BattleControlManager? Battle => Partner.ManagerOrNone<BattleControlManager>();

    private const string MaterialPath = "Shader/Skel/SkeletonGraphicDefault";

    private SkeletonGraphic _graphic = null!;

    private int _currentFrame;

    public new SkelEffectCA ca => (SkelEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _graphic = _view.Add<SkeletonGraphic>();
        (_graphic.IsAutomatic, _graphic.CatchesPointer) = (false, false);
        _graphic.Material = resManager.GetRes<Material>(MaterialPath, this);
        _graphic.Data = resManager.GetRes<SkeletonData>(ca.resUrl, this);
    }

    public override void InitParams()
    {
        base.InitParams();
        _graphic.Skeleton?.Play(ca.aniName, ca.isLoop, 0);
        // In front of its siblings.
        _container.SetAsLastSibling();
        _currentFrame = 1;
        if (ca.startFrame <= 0)
            return;
        _currentFrame = Math.Min(ca.totalFrame, ca.startFrame);
        _graphic.Skeleton?.Advance(GameSetting.Instance.frameTime * _currentFrame);
    }

    public override void Destroy()
    {
        resManager.UnloadResByType(MaterialPath, ResManager.ResType.Material, this);
        resManager.UnloadRes(ca.resUrl, false, this);
        base.Destroy();
    }

    public override void UpdateUIEffectPrivate()
    {
        var battle = Battle;
        _graphic.Skeleton?.Advance(battle is { isBulletTime: true } ? battle.bulletTimeTweenTime : GameSetting.Instance.frameTime);
        if (battle is { isBulletTime: true, isLogicalFrame: false } || ca is { isLoop: true, loopFrame: < 1 })
            return;
        if (++_currentFrame > (ca.isLoop ? ca.loopFrame : ca.totalFrame))
            OnEnd();
    }
}
