namespace Adv;

/// <summary>Selects the ground tiles of the map on the same object.</summary>
public class MapDrawConfig : Component
{
    public static MapDrawConfig? Inst;

    public MapDrawCore core = new();
    public float DETAIL_TEX_WIDTH = 18;

    protected override void OnEnabled() => Inst = this;

    protected override void OnDisabled() => Inst = null;
}
