public partial class Unit
{
    /// <summary>Marks the unit as dead; the consequences follow at the start of its next frame.</summary>
    public virtual void Dead()
    {
        if (!isAlive)
            return;
        Events.Broadcast(Enum_Event.UnitKilled, this);
        isAlive = false;
    }

    /// <summary>Starts the death action and removes the unit's buffs, cards and bullets.</summary>
    public virtual void DeadHandler()
    {
        controller!.SetOrder(ControllerBase.Order.Null, 0, 1);
        isAlive = false;
        foreach (var summon in summonList.ToArray())
            summon.AfterSummonerDead();
        ChangeAction(Enum_Unit.BaseAction.Dead, true);
        buffSystem.DispelAll();
        // A buff that ends may revive the unit.
        if (isAlive)
            return;
        Battle.RemoveRoleCards(this);
        Units.UnregUnit(this);
        foreach (var bullets in bulletControllerList ?? [])
            bullets.ClearAllBullet(false);
        // This may have been the last unit whose arrival the crew was waiting for.
        if (this is Player && teamData is not null && teamData == Battle.currentPlayerTeamData)
            Battle.CheckArriveDest((int)Side);
    }

    /// <summary>Revives a dead unit with its current hit points.</summary>
    public virtual void Revive()
    {
        // A recycled unit can't be revived.
        if (isAlive || isRecycled)
            return;
        isAlive = true;
        _isDeadHandled = isReady2Recycle = false;
        ChangeAction(Enum_Unit.BaseAction.Stand, true);
        Units.RegUnit(this);
        if (teamData?.cardSystem is { } cards && cards.leaderCard?.card?.owner == this)
            cards.SetLeaderCardCondition();
    }
}
