/// <summary>A lesson of a battle: when all conditions hold, its orders run one after the other.</summary>
public class GuildanceCA : CABase
{
    public List<GuildanceConditionFVO> conditionList = [];
    public List<GuildanceOrderFVO> orderList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in conditionList)
            handler.AddId(row.conditionID);
        foreach (var row in orderList)
            handler.AddId(row.orderID);
    }
}

public class GuildanceConditionFVO
{
    public FactoryOrder conditionID = new();
}

public class GuildanceOrderFVO
{
    public FactoryOrder orderID = new();
}
