/// <summary>The record of whoever decides for a unit.</summary>
public class ControllerBaseCA : CABase
{
    public FactoryOrder targetInvisibleEffectId = new();
    public double effectOffsetX;
    public double effectOffsetY;
    public List<ControllerActionFVO> actionList = [];
    public FactoryOrder normalAttackCritID = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in actionList)
            handler.AddId(row.actionID);
        handler.AddId(normalAttackCritID);
    }
}
