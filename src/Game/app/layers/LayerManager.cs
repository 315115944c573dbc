/// <summary>Keeps the draw order of the battle's sprites: each layer has a range of sorting orders, and distant sprites are drawn first.</summary>
public class LayerManager : ManagerBase
{
    private RenderLayer[] _layers = null!;

    public override void Init()
    {
        base.Init();
        var setting = GameSetting.Instance;
        // Indexed by Enum_OrderType; the layer for panels starts at 0.
        int[] starts =
        [
            setting.effectViewStartIndex, 0, setting.effectGroundStartIndex, setting.effectTopStartIndex,
            setting.hitEffectStartIndex, setting.effectShineBehind, setting.effectShineTopIndex, setting.effectAboveShineIndex,
        ];
        _layers = [.. starts.Select(start => new RenderLayer(start))];
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.AddUnscalable(this, Update);
    }

    public override void Clear()
    {
        foreach (var layer in _layers)
            layer.Clear();
        base.Clear();
    }

    public void Add(ISetSortOrder obj, Enum_Effect.Enum_OrderType type) => _layers.Get((int)type)?.Add(obj);

    public void Remove(ISetSortOrder obj, Enum_Effect.Enum_OrderType type) => _layers.Get((int)type)?.Remove(obj);

    public void Update()
    {
        foreach (var layer in _layers)
            layer.Sort();
    }
}
