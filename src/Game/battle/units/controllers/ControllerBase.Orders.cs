public partial class ControllerBase
{
    /// <summary>An order from a side, a level or a buff, which has priority over the unit's own actions.</summary>
    public enum Order
    {
        Null, MoveTo, Stay, Victory,
    }

    public Order currentOrder;

    /// <summary>The order's destination along the lane.</summary>
    public long currentOrderParam1_SN;

    /// <summary>The order's destination in height, for flying units.</summary>
    public long currentOrderParam2_SN;

    public bool isArriveOrderDest;
    public bool isOrderDirRight;

    /// <summary>
    /// Orders go to the unit's own controller. While it has one, it acts in place of the controller of another form or phase, since the crew waits
    /// until each of its units has arrived.
    /// </summary>
    internal bool HasOrder => currentOrder != Order.Null;

    /// <summary>Gives an order; dead units ignore it.</summary>
    public void SetOrder(Order order, long param1_SN, long param2_SN)
    {
        currentOrder = owner is { isAlive: true } ? order : Order.Null;
        switch (currentOrder)
        {
            case Order.Null:
                _findTargetIndex = 0;
                isArriveOrderDest = true;
                break;
            case Order.Stay:
                (currentOrderParam1_SN, currentOrderParam2_SN) = (param1_SN, param2_SN);
                isArriveOrderDest = true;
                break;
            case Order.MoveTo:
                (currentOrderParam1_SN, currentOrderParam2_SN) = (param1_SN, param2_SN);
                SetOut(owner!);
                break;
        }
    }

    private void ResetOrder()
    {
        currentOrder = Order.Null;
        currentOrderParam1_SN = currentOrderParam2_SN = 0;
        isArriveOrderDest = true;
        isOrderDirRight = false;
    }

    private void SetOut(Unit unit)
    {
        if (unit.x_SN != currentOrderParam1_SN)
        {
            isOrderDirRight = unit.x_SN < currentOrderParam1_SN;
            isArriveOrderDest = false;
        }
        if (unit.ca.isFly && unit.y_SN != currentOrderParam2_SN)
            isArriveOrderDest = false;
    }

    private void FollowOrder()
    {
        var (x, y, z) = (owner!.x_SN, owner.y_SN, owner.z_SN);
        switch (currentOrder)
        {
            case Order.Victory:
                Choose(Enum_Unit.BaseAction.Victory, false, null, x + 1000, y, z);
                break;
            case Order.MoveTo:
                Choose(Enum_Unit.BaseAction.Move, false, null, currentOrderParam1_SN, y, z);
                break;
            case Order.Stay:
                var isStanding = owner.currentAction?.ca.id == owner.GetActionCA(Enum_Unit.BaseAction.Stand)?.id;
                Choose(Enum_Unit.BaseAction.Stand, !isStanding, null, x + currentOrderParam2_SN, y, z);
                break;
        }
    }
}
