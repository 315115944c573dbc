/// <summary>The record of a creature.</summary>
public class BuffCallSummonCA : BuffCallSummonBaseCA
{
    public FactoryOrder summonID = new();
    public bool isSummonSelf;
    public List<SummonSkinFVO> skinList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(summonID);
    }
}
