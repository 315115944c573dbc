/// <summary>Marks the area of a card's effect on the ground.</summary>
public class AttackAreaEffect(AttackAreaEffectCA ca) : EffectBase(ca)
{
    private const int FirstOrder = -9;
    private static readonly int SignLayer = Layers.Number("AttackSign");

    private SpriteRenderer _render = null!;
    private Quaternion _lying;

    public new AttackAreaEffectCA ca => (AttackAreaEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _view.Layer = SignLayer;
        _render = _view.Add<SpriteRenderer>();
        _render.Sprite = resManager.GetRes<Sprite>(ca.resUrl, this);
        _render.Material = resManager.GetRes<Material>(ca.materialUrl, this);
        _render.SortingOrder = FirstOrder;
        _lying = _view.LocalRotation * Quaternion.Euler(90, 0, 0);
    }

    public override void InitParams()
    {
        base.InitParams();
        _view.SetActive(true);
        _view.LocalRotation = _lying;
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, false, this);
        resManager.UnloadResByType(ca.materialUrl, ResManager.ResType.Material, this);
        base.Destroy();
    }

    public override void SetScale(float x, float y, float z) => _view.LocalScale = new(x, y, z);

    public void SetColor(Color color) => _render.Values.Set("_Color", color);

    public void SetOrder(int order) => _render.SortingOrder = order;
}

/// <summary>The record of a marked area.</summary>
public class AttackAreaEffectCA : EffectCA
{
    [Path("材质路径")] public string materialUrl = "";
    [Path("素材路径")] public string resUrl = "";
}
