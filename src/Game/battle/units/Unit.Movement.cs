public partial class Unit
{
    private long _speedX_SN;

    /// <summary>Moves the unit by its action, its order and a knock-up.</summary>
    public virtual void UpdateCoordinate()
    {
        (lastX_SN, lastY_SN, lastZ_SN) = (x_SN, y_SN, z_SN);
        _speedX_SN = currentAction?.GetSpeedSN() ?? 0;
        var speedY_SN = CountFlySpeed();
        CountSlowSpeeds(speedY_SN);
        // Not short-circuited, since both have to run.
        if (Walk() & Fly(speedY_SN))
            Arrive();
        ShowHeight(y_SN + yOffset_SN);
        Slide();
        Fall();
        if (isAlive && isKnockUp != Enum_Unit.KnockUpState.stop)
            ChangeAction(Enum_Unit.BaseAction.KnockUp, false);
        UpdateHitRect();
    }

    // Flying units change their height in proportion to the distance along the lane.
    private long CountFlySpeed()
    {
        if (!ca.flyOnStraight || controller is null || controller.currentOrderParam1_SN == x_SN)
            return _speedX_SN;
        var slopeSN = SafeMath.Division(lastY_SN - controller.currentOrderParam2_SN, lastX_SN - controller.currentOrderParam1_SN);
        return SafeMath.Multiplication(_speedX_SN, Math.Abs(slopeSN));
    }

    private void CountSlowSpeeds(long speedY_SN)
    {
        if (!Battle.isBulletTime)
            return;
        var frames = GameSetting.Instance.bulletTimeDelayFrame;
        btSpeedX_SN = _speedX_SN * (int)direction / frames;
        btSpeedY_SN = btSpeedZ_SN = 0;
        if (ca.isFly && controller is { currentOrder: ControllerBase.Order.MoveTo, currentOrderParam2_SN: var toSN })
            btSpeedY_SN = speedY_SN / frames * Math.Sign(toSN - y_SN);
    }

    private bool Walk()
    {
        if (_speedX_SN < 1)
            return false;
        x_SN += _speedX_SN * (int)direction;
        if (controller is not { } orders)
            return false;
        var toSN = orders.currentOrderParam1_SN;
        switch (orders.currentOrder)
        {
            case ControllerBase.Order.Stay:
                x_SN = toSN;
                return false;
            case ControllerBase.Order.MoveTo when orders.isOrderDirRight ? x_SN >= toSN : x_SN <= toSN:
                x_SN = toSN;
                return true;
            default:
                return false;
        }
    }

    private bool Fly(long speedY_SN)
    {
        if (!ca.isFly)
            return true;
        var hasArrived = false;
        if (controller is { currentOrder: ControllerBase.Order.MoveTo, currentOrderParam2_SN: var toSN })
        {
            y_SN = y_SN < toSN ? Math.Min(y_SN + speedY_SN, toSN) : Math.Max(y_SN - speedY_SN, toSN);
            hasArrived = y_SN == toSN;
        }
        flyY_SN = y_SN;
        return hasArrived;
    }

    private void Arrive()
    {
        if (Battle.currentState == BattleControlManager.State.Fight)
            controller!.SetOrder(ControllerBase.Order.Null, 0, 1);
        else
        {
            controller!.SetOrder(ControllerBase.Order.Stay, x_SN, y_SN);
            Battle.CheckArriveDest((int)Side);
        }
        foreach (var command in Live("MoveCommand"))
            command.Dispel(command.Level, true);
    }

    private void ShowHeight(long height_SN)
    {
        if (height_SN >= 1)
            view?.UpdateShadowScale(height_SN);
        else
            view?.ResetShadowScale();
    }
}
