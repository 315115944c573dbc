/// <summary>An effect that consists of one sprite, such as a unit's shadow.</summary>
public class SpriteEffect(SpriteEffectCA ca) : EffectViewBase(ca)
{
    private static readonly int SignLayer = Layers.Number("AttackSign");

    private SpriteRenderer _render = null!;

    public new SpriteEffectCA ca => (SpriteEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _view.Layer = SignLayer;
        _render = _view.Add<SpriteRenderer>();
        _render.Sprite = resManager.GetRes<Sprite>(ca.resUrl, this);
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, false, this);
        base.Destroy();
    }

    public override void SetSortOrder(int order) => _render.SortingOrder = order;
}

/// <summary>The record of an effect that consists of one sprite.</summary>
public class SpriteEffectCA : EffectCA
{
    [Path("素材路径")] public string resUrl = "";
    [Obsolete, Property("放大上限")] public long maxScale_SN = 10000;
    [Obsolete, Property("缩小下限")] public long minScale_SN = 1000;
}
