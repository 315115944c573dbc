/// <summary>The record of other actions.</summary>
public class BuffExchangeTargetActionCA : BuffSustainCA
{
    public List<BuffExchangeActionVO> changeActionList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in changeActionList)
            handler.AddId(row.targetActionID);
    }
}
