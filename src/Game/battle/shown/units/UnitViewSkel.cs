/// <summary>A unit drawn with a skeletal animation, which advances exactly with the battle.</summary>
public partial class UnitViewSkel(UnitViewSkelCA ca) : UnitView(ca), IGhostEffect, IFadeoutEffect
{
    private const float Nothing = 0.01f;
    private const float FadeStep = 1 / 40f;
    private const float GetUpSpeed = 1.5f;

    private SkeletonRenderer _render = null!;
    private SkeletonRenderer? _specialShadow;
    private Material?[] _sharedMaterial = null!;
    private Bone? _hitBone;
    private Bone? _zeroBone;
    private Color? _specialColorBeHit;

    public new UnitViewSkelCA ca => (UnitViewSkelCA)base.ca;

    public Skeleton? Skeleton => _render.Skeleton;

    public override void Init()
    {
        base.Init();
        _render = AddFigure(_view);
        (_hitBone, _zeroBone) = (_render.Skeleton?.FindBone("hit"), _render.Skeleton?.FindBone("zero"));
        _sharedMaterial = [_render.Material];
        _specialColorBeHit = HitColour();
        if (ca.userSpecialShadow)
            AddSpecialShadow();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resDir, false, this);
        base.Destroy();
    }

    /// <summary>Restarts the running animation.</summary>
    public void ResetSkelTime()
    {
        if (_owner?.currentAction?.currentState is { ca: var state })
            Play(state.aniName, state.isLoop);
    }

    public override void UpdatePrivate()
    {
        if (_owner is not { currentAction: { currentState: { } state } action } owner)
            return;
        if (state.bPlayAni)
        {
            state.bPlayAni = false;
            Play(state.ca.aniName, state.ca.isLoop);
            return;
        }
        var seconds = TimeOf(action);
        if (GetsUp(owner) && _render.Skeleton is { Animation.Name: not "stand" } figure)
        {
            // The fall, backwards
            if (figure.Time > 0)
                seconds *= -GetUpSpeed;
            else
                Play("stand", true);
        }
        _render.Skeleton?.Advance(seconds);
        _specialShadow?.Skeleton?.Advance(seconds);
        _view.SetActive(owner.IsVisible());
        ShowShadow(true);
        var step = IsTakenAlong(owner) ? -FadeStep : FadeStep;
        _render.Color = _render.Color with { a = Math.Clamp(_render.Color.a + step, 0, 1) };
    }

    public override void UpdateView()
    {
        base.UpdateView();
        if (_owner is not { } owner)
            return;
        var (colour, share) = MarkOf(owner, _specialColorBeHit, 0, GameSetting.Instance.viewColorAttackTestPhase);
        _render.Values.Set("_Black", Strength(colour, share));
    }

    public override void SetSortOrder(int order)
    {
        var fixedOrder = FixedOrder;
        _render.SortingOrder = fixedOrder ?? order;
        ShowShadow(fixedOrder is null);
    }

    public override Vector3 GetSustainEffectPoint() => _hitBone is null ? base.GetSustainEffectPoint() : _render.PlaceOf(_hitBone);

    /// <summary>The offset of the animation's root from the unit's position.</summary>
    public override Vector3 GetCurrentPos()
    {
        var place = (_zeroBone?.LocalPosition ?? default) * _render.Scale;
        return new(Math.Abs(place.x) > Nothing ? place.x : 0, Math.Abs(place.y) > Nothing ? place.y : 0, 0);
    }

    public SkeletonRenderer? GetMeshFilter() => Alive(_render) ? _render : null;

    public Material?[] GetSharedMaterials() => _sharedMaterial;

    public SkeletonRenderer? GetMeshRenderer() => GetMeshFilter();

    public SceneObject GetTransform() => _view;

    /// <summary>Draws an outline around the skeleton, with a width in pixels.</summary>
    public void SetOutlineColor(float r, float g, float b, float a, float outlineWidth) =>
        (_render.OutlineColor, _render.OutlineWidth) = (new(r, g, b, a), outlineWidth / Renderer.PixelsPerUnit);

    // Fallen units are shown until the fight is over: the crew doesn't walk on beside them. In the next fight they return only if revived.
    private bool IsTakenAlong(Unit owner) =>
        owner.isReady2Recycle && !GetsUp(owner) && (_render.Color.a < 1 || _battleControlManager.currentState != BattleControlManager.State.Fight);

    private SkeletonRenderer AddFigure(SceneObject place)
    {
        var figure = place.Add<SkeletonRenderer>();
        figure.Data = resManager.GetRes<SkeletonData>(ca.resDir, this);
        return figure;
    }

    private void Play(string name, bool isLoop)
    {
        _render.Skeleton?.Play(name, isLoop, 0);
        if (_specialShadow?.Skeleton is { } shadow && !shadow.Play(name + "_shadow", isLoop, 0))
            shadow.Play(name, isLoop, 0);
    }

    // The shadow is a second skeleton, dark and flat on the ground.
    private void AddSpecialShadow()
    {
        var place = new SceneObject(_view.Name + "_shadow", _view) { Layer = _view.Layer };
        place.LocalPosition = new(0, (float)ca.shadowOffsetY, (float)ca.shadowOffsetZ);
        place.LocalScale = new(1, 0.2f, 1);
        _specialShadow = AddFigure(place);
        _specialShadow.Color = Color.FromBits(0x05081850);
        _specialShadow.SortingOrder = GameSetting.Instance.effectGroundStartIndex;
    }
}

/// <summary>The record of a view with a skeletal animation, and of the portraits for other screens.</summary>
[OfEveryKind]
public class UnitViewSkelCA : UnitViewCA
{
    [Heading("战斗相关", For = "*", After = nameof(isInformalData))]
    [Path("Q版资源路径", For = UnitViewFactory.Figure)] public string resDir = "";

    [Property("使用特殊影子", For = UnitViewFactory.Figure, After = nameof(effectScale))] public bool userSpecialShadow;
    [Property("影子偏移Y轴", For = UnitViewFactory.Figure)] public double shadowOffsetY;
    [Property("影子偏移Z轴", For = UnitViewFactory.Figure)] public double shadowOffsetZ;

    [Heading("碰撞区", After = nameof(exchangeBulletList))]
    [Heading("语音")]
    [Obsolete, Reference<SoundFactory>("抽卡语音")] public FactoryOrder gachaVoice = new();

    [Obsolete, Reference<SoundFactory>("看板娘语音")] public FactoryOrder mainUIVoice = new();
    [Picture("抽卡头像", "130|130", After = nameof(face))] public string gacha = "";
    [Path("列表半身素材", After = nameof(resUrl))] public string roleListResUrl = "";
    [Path("立绘Skel素材")] public string skelUrl = "";
    [Path("立绘点击特效素材")] public string clickEffectUrl = "";

    [Summary(typeof(UnitViewFactory), nameof(UnitViewFactory.ShowPortrait))]
    [Property("剧情立绘列表")] public List<PortraitPlotResFVO> plotResList = [];
}

/// <summary>A portrait for the story.</summary>
public class PortraitPlotResFVO
{
    [Path("剧情素材")] public string plotResUrl = "";
}
