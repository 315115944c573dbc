/// <summary>The record of a buff for the next cards.</summary>
public class BuffNextCardAddTempEffectCA : BuffSustainCA
{
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public string condition = "";
    public long cost_SN;
    public bool isOnlyMine;

    /// <summary>-1 for as long as the buff lasts.</summary>
    public int times;

    public FactoryOrder buff = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buff);
    }
}
