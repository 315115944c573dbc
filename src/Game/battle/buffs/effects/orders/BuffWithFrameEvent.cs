/// <summary>Runs frame events, which normally belong to a frame of an action.</summary>
public class BuffWithFrameEvent(BuffWithFrameEventCA ca) : BuffBase(ca)
{
    public new BuffWithFrameEventCA ca => (BuffWithFrameEventCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var row in ca.frameEventList)
        {
            if (row.frameEventId.id < 1 || Partner.Factory<FrameEventFactory>().Produce(row.frameEventId.id) is not FrameEventBase happening)
                continue;
            var place = PlaceOf(row);
            happening.SetParams(row.wHalf_SN, row.hHalf_SN);
            (happening.owner, happening.action, happening.isSkill) = (owner, action, isSkill);
            snapshot!.isNotSaveValue = false;
            happening.Excute(snapshot, place.x_SN, place.y_SN, place.z_SN);
            happening.Recycle();
        }
        return 0;
    }

    private PointSN PlaceOf(BuffWithFrameEventFVO row)
    {
        if (row.isUseTargetPosition && target is Unit unit)
        {
            var middle = unit.GetUnitOffsetPosition();
            return new(middle.x_SN + row.x_SN * (int)(owner ?? unit).direction, middle.y_SN + row.y_SN, middle.z_SN);
        }
        if (row.isUseCardViewPosition && snapshot!.actionData is { cardViewPos: var card })
        {
            var (xSN, ySN) = Partner.Manager<ReplayManager>().PlaceOnScreen((int)(card.x * SafeMath.safeNumberTime), (int)(card.y * SafeMath.safeNumberTime));
            return new(xSN + row.x_SN, ySN + row.y_SN, 0);
        }
        return new(positionSN.x_SN + row.x_SN, positionSN.y_SN + row.y_SN, positionSN.z_SN);
    }
}

/// <summary>The record of a buff that runs frame events.</summary>
public class BuffWithFrameEventCA : BuffBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowDetail))]
    [Property("帧事件列表", Columns = "frameEventId")] public List<BuffWithFrameEventFVO> frameEventList = [];
}

/// <summary>A frame event, and where it happens.</summary>
public class BuffWithFrameEventFVO
{
    [Reference<FrameEventFactory>("帧事件")] public FactoryOrder frameEventId = new();
    [Property("X偏移")] public long x_SN;
    [Property("Y偏移")] public long y_SN;
    [Property("半宽")] public long wHalf_SN;
    [Property("半高")] public long hHalf_SN;
    [Property("使用目标位置")] public bool isUseTargetPosition;

    /// <summary>The event happens at the played card's position on the screen.</summary>
    [Property("使用卡牌位置")] public bool isUseCardViewPosition;
}
