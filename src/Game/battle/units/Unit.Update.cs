public partial class Unit
{
    /// <summary>One frame of the battle.</summary>
    public virtual void Update()
    {
        if (!_battleControlManager.Steps.IsMoving)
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
        // A dead unit has nothing more to do after its last action.
        if (currentAction is null || isReady2Recycle || !currentAction.Update())
            return;
        if (_isDeadHandled)
        {
            _unitManager.CheckIsGameOver();
            isReady2Recycle = true;
        }
        else
            ChangeAction(IsStun() ? Enum_Unit.BaseAction.Stun : Enum_Unit.BaseAction.Stand, false);
    }

    public virtual void UpdateAI()
    {
        if ((isPolymorph ? polymorphController : controller) is not { } acting)
            return;
        if (acting.ca.isUseEnergy)
            ChangeEnergy(acting.ca.energyRestorePerFrameSN);
        OEF.Instance.debuggingObject = acting;
        acting.Update();
    }

    /// <summary>Turns towards the target of the running action.</summary>
    public virtual void UpdateDirection()
    {
        if (isAlive && !_levelManager.IsGameOver && currentAction is not null && !Holds("BanTurn"))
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

    // The crew lie where they fell until the battle is over.
    private bool StaysWhenDead() => ca.isDeadNotDisappear || teamData is { team: Enum_Unit.Side.Team1 } && this is not Summon;
}
