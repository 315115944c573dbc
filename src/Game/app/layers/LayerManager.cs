/// <summary>Keeps the drawing order of the battle's pictures: each layer has a band of numbers, and far things come first.</summary>
public class LayerManager : ManagerBase
{
    private RenderLayer[] _layers = null!;

    public override void Init()
    {
        base.Init();
        var setting = GameSetting.Instance;
        // By the numbers of the layers; the one for panels counts from 0.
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
