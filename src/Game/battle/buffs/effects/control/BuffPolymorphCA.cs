/// <summary>The record of other forms.</summary>
public class BuffPolymorphCA : BuffSustainCA
{
    public FactoryOrder changeEffectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
    public List<BuffPolymorphFVO> list = [];
    public FactoryOrder dispelPolymorphEffectId = new();
    public string dispelEffectPointType = "";
    public double dispelOffsetX;
    public double dispelOffsetY;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(changeEffectId);
        handler.AddId(dispelPolymorphEffectId);
        foreach (var row in list)
        {
            handler.AddId(row.targetCreatureId);
            handler.AddId(row.targetControllerId);
        }
    }
}
