/// <summary>The record of a card that chooses one of several actions.</summary>
public class CardRandomActionCA : CardCA
{
    public List<CardRandomActionFVO> randomActionList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in randomActionList)
            handler.AddId(row.actionId);
    }
}
