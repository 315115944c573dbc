/// <summary>The record of which cards strengthen which.</summary>
public class BuffCombineCardCA : BuffCombineCardBaseCA
{
    public List<CardTagFVO> tagList = [];
    public string checkTagType = "";
    public List<CardTagFVO> targetTagList = [];
    public string checkTargetTagType = "";
    public FactoryOrder targetBuffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(targetBuffId);
    }
}
