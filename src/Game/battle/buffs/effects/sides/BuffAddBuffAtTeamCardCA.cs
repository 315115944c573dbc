/// <summary>The record of buffs for the cards of the hand.</summary>
public class BuffAddBuffAtTeamCardCA : BuffSustainCA
{
    public List<BuffAddBuffAtTeamCardFVO> list = [];
    public List<CardTagFVO> judgeTagList = [];
    public string judgeType = "";

    /// <summary>Only the holder's own cards.</summary>
    public bool isTargetsCardOnly;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in list)
            handler.AddId(row.buff);
    }
}
