public partial class Unit
{
    /// <summary>Marks the unit as dead; the consequences follow at the start of its next frame.</summary>
    public virtual void Dead()
    {
        if (!isAlive)
            return;
        _eventManager.Broadcast(Enum_Event.UnitKilled, this);
        isAlive = false;
    }

    /// <summary>Plays the unit's death and removes its buffs, cards and bullets.</summary>
    public virtual void DeadHandler()
    {
        controller!.SetOrder(ControllerBase.Order.Null, 0, 1);
        isAlive = false;
        foreach (var summon in summonList.ToArray())
            summon.AfterSummonerDead();
        ChangeAction(Enum_Unit.BaseAction.Dead, true);
        buffSystem.DispelAll();
        // A buff may revive the unit when it ends.
        if (isAlive)
            return;
        _battleControlManager.RemoveRoleCards(this);
        _unitManager.UnregUnit(this);
        foreach (var bullets in bulletControllerList ?? [])
            bullets.ClearAllBullet(false);
        // The rest of the crew may have waited only for this unit to arrive.
        if (this is Player && teamData is not null && teamData == _battleControlManager.currentPlayerTeamData)
            _battleControlManager.CheckArriveDest((int)Side);
    }

    /// <summary>Revives a dead unit with its present hit points.</summary>
    public virtual void Revive()
    {
        // A recycled unit can't come back.
        if (isAlive || isRecycled)
            return;
        isAlive = true;
        _isDeadHandled = isReady2Recycle = false;
        ChangeAction(Enum_Unit.BaseAction.Stand, true);
        _unitManager.RegUnit(this);
    }
}
