/// <summary>Orders its holder to move to a position, and gives it another buff when it ends.</summary>
public class BuffCommand(BuffCommandCA ca) : BuffSustain(ca, "MoveCommand")
{
    public new BuffCommandCA ca => (BuffCommandCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit { controller: { } controller } unit)
            return 0;
        var (offsetXSN, offsetYSN) = (Offset(ca.customDataTag, ca.offsetXSN), Offset(ca.yTag, ca.offsetYSN));
        var (xSN, ySN) = (unit.x_SN, unit.flyY_SN);
        if (ca.isBasedOnBattleAreaCenter)
            (xSN, ySN) = (Partner.Manager<LevelManager>().GetFightAreaCenterX_SN() + offsetXSN, offsetYSN);
        else if (ca.isBasedOnSelf)
            (xSN, ySN) = (unit.x_SN + offsetXSN, unit.flyY_SN + offsetYSN);
        else if (controller.Target is { } aim)
            (xSN, ySN) = (aim.x_SN + offsetXSN, aim.y_SN + offsetYSN);
        controller.SetOrder(ControllerBase.Order.MoveTo, xSN, unit.ca.isFly ? ySN : 0);
        return 0;
    }

    public override void OnEnd()
    {
        // Without these checks, orders that trigger each other would recurse endlessly at the end of a battle.
        if (IsStart && !IsEnd && !isRecycled && ca.buffId.id > 0 && target is Unit)
            AddNext(ca.buffId.id, target);
        base.OnEnd();
    }

    private long Offset(string tag, long otherwiseSN) => tag == "" ? otherwiseSN : snapshot!.GetValueSN(tag, true);
}

/// <summary>The record of a destination, relative to the centre of the fight, to the holder or to the holder's target.</summary>
public class BuffCommandCA : BuffSustainCA
{
    [Property("以战场中心为基准")] public bool isBasedOnBattleAreaCenter;
    [Property("以自身为基准")] public bool isBasedOnSelf;
    [Property("X偏移")] public long offsetXSN;
    [Property("X偏移标签")] public string customDataTag = "";
    [Property("Y偏移")] public long offsetYSN;
    [Property("Y偏移标签")] public string yTag = "";
    [Reference<BuffFactory>("结束时添加buff")] public FactoryOrder buffId = new();
}
