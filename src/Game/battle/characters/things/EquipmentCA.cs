/// <summary>The record of a piece of equipment.</summary>
public class EquipmentCA : ItemCA
{
    public long attack_SN;
    public long healthPoint_SN;
    public long defence_SN;

    /// <summary>What each level adds.</summary>
    public FactoryOrder growthId = new();

    public FactoryOrder typeTag = new();
    public FactoryOrder SetId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(growthId);
        handler.AddId(SetId);
    }
}
