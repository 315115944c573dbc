namespace Adv;

/// <summary>Says what the map beside it is laid with.</summary>
public class MapDrawConfig : Component
{
    public static MapDrawConfig? Inst;

    public MapDrawCore core = new();
    public float DETAIL_TEX_WIDTH = 18;

    protected override void OnEnabled() => Inst = this;

    protected override void OnDisabled() => Inst = null;
}
