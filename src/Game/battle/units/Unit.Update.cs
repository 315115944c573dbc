public partial class Unit
{
    /// <summary>Runs one battle frame.</summary>
    public virtual void Update()
    {
        if (!Battle.Steps.IsMoving)
            return;
        HandleDeath();
        UpdateBuff();
        if (!IsFreezed())
            UpdateAction();
        if (isAlive)
            UpdateLiving();
        if (!IsFreezed())
        {
            UpdateDirection();
            UpdateCoordinate();
        }
        UpdateViewStatus();
        if (isReady2Recycle && !StaysWhenDead())
            Recycle();
    }

    /// <summary>Advances the running action, and starts another one when it has ended.</summary>
    public virtual void UpdateAction()
    {
        OEF.Instance.debuggingObject = currentAction;
        // A dead unit starts no other action after its last one.
        if (currentAction is null || isReady2Recycle || !currentAction.Update())
            return;
        if (_isDeadHandled)
        {
            Units.CheckIsGameOver();
            isReady2Recycle = true;
        }
        else
            ChangeAction(IsStun() ? Enum_Unit.BaseAction.Stun : Enum_Unit.BaseAction.Stand, false);
    }

    public virtual void UpdateAI()
    {
        if ((isPolymorph && controller is not { HasOrder: true } ? polymorphController : controller) is not { } acting)
            return;
        if (acting.ca.isUseEnergy)
            ChangeEnergy(acting.ca.energyRestorePerFrameSN);
        OEF.Instance.debuggingObject = acting;
        acting.Update();
    }

    /// <summary>Turns towards the target of the running action.</summary>
    public virtual void UpdateDirection()
    {
        if (isAlive && !Levels.IsGameOver && currentAction is not null && !Holds("BanTurn"))
            direction = currentAction.GetDirection(x_SN, direction);
    }

    // Death within a frame is handled at the start of the next one.
    private void HandleDeath()
    {
        if (isAlive || _isDeadHandled)
            return;
        _isDeadHandled = true;
        DeadHandler();
    }

    private void UpdateLiving()
    {
        property.handleSnapshot();
        if (!IsFreezed() && isKnockUp == Enum_Unit.KnockUpState.stop && !IsStun())
            UpdateAI();
        ShowBlock();
    }

    // Fallen crew members stay until the end of the battle, since they can be revived.
    private bool StaysWhenDead() => ca.isDeadNotDisappear || teamData is { team: Enum_Unit.Side.Team1 } && this is not Summon;
}
