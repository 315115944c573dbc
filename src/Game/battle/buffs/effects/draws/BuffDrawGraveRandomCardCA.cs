/// <summary>The record of cards that come back.</summary>
public class BuffDrawGraveRandomCardCA : BuffBaseCA
{
    public FactoryOrder maskCard = new();
    public List<CardTagFVO> maskTagList = [];
    public string maskTagType = "";
    public long cardNum_SN;
    public string cardNumRateTag = "";
    public string condition = "";
    public long cost_SN;
    public FactoryOrder buffId = new();
    public FactoryOrder targetBuffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.SearchGrave"/>: where they go.</summary>
    public string where2Search = "";

    public bool isTop;
    public bool isRandom;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
        handler.AddId(targetBuffId);
    }
}
