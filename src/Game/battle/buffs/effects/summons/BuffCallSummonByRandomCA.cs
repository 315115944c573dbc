/// <summary>The record of several creatures.</summary>
public class BuffCallSummonByRandomCA : BuffCallSummonBaseCA
{
    public List<BuffCallSummonByRandomFVO> summonList = [];
    public List<SummonUnitSkinFVO> skinUnitList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in summonList)
            handler.AddId(row.summonId);
    }
}
