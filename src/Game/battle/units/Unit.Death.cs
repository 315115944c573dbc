public partial class Unit
{
    /// <summary>Ends the unit's life; what follows from it happens at the start of its next frame.</summary>
    public virtual void Dead()
    {
        if (!isAlive)
            return;
        _eventManager.Broadcast(Enum_Event.UnitKilled, this);
        isAlive = false;
    }

    /// <summary>Lets the unit fall and everything of it end.</summary>
    public virtual void DeadHandler()
    {
        controller!.SetOrder(ControllerBase.Order.Null, 0, 1);
        isAlive = false;
        foreach (var summon in summonList.ToArray())
            summon.AfterSummonerDead();
        ChangeAction(Enum_Unit.BaseAction.Dead, true);
        buffSystem.DispelAll();
        // The end of a buff may have called the unit back.
        if (isAlive)
            return;
        _battleControlManager.RemoveRoleCards(this);
        _unitManager.UnregUnit(this);
        foreach (var bullets in bulletControllerList ?? [])
            bullets.ClearAllBullet(false);
        // The others may have waited for nobody else.
        if (this is Player && teamData is not null && teamData == _battleControlManager.currentPlayerTeamData)
            _battleControlManager.CheckArriveDest((int)Side);
    }

    /// <summary>Brings a dead unit back, with the hit points that it has.</summary>
    public virtual void Revive()
    {
        // Who has left the field already is only remembered.
        if (isAlive || isRecycled)
            return;
        isAlive = true;
        _isDeadHandled = isReady2Recycle = false;
        ChangeAction(Enum_Unit.BaseAction.Stand, true);
        _unitManager.RegUnit(this);
    }
}
