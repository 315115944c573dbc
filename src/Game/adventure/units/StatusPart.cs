/// <summary>Switches a foe through its phases, and drops the items of each one at its end.</summary>
public class StatusPart : PartBase
{
    private readonly EnemyStatusCA[] _phases;

    public Enemy master;
    public EnemyStatusCA? curSta;

    public StatusPart(Enemy enemy)
    {
        master = enemy;
        _phases = [.. enemy.ca!.status.Select(static entry => entry.id.GetCA<EnemyStatusCA>()
            ?? throw new InvalidDataException($"{entry.id.id} is no phase of a foe."))];
        SetStatus(_phases.MaxBy(phase => phase.hpPersent) ?? throw new InvalidDataException($"{enemy.ca.idCN} has no phase."));
    }

    public void SetStatus(EnemyStatusCA phase)
    {
        curSta = phase;
        (master.atkRange, master.chaseRange) = (phase.atkRange, phase.chaseRange);
        (master.randomDelayTime, master.randomMove) = (phase.randomDelayTime, phase.randomMove);
        (master.randomMoveMinRot, master.randomMoveMaxRot) = (phase.randomMoveMinRot, phase.randomMoveMaxRot);
        if (master.movePart?.agent is { } agent)
            (agent.Speed, agent.StoppingDistance) = ((float)phase.moveSpeed, (float)phase.atkRange);
        master.weaponPart?.ChangeWeaponList(phase.weaponid);
    }

    /// <summary>Switches to the lowest phase that the hit points have reached.</summary>
    public void CheckStatus()
    {
        if (master.hp <= 0)
        {
            LeaveStatus(curSta);
            return;
        }
        var next = curSta;
        foreach (var phase in _phases)
            if (next is null || phase.hpPersent < next.hpPersent && phase.hpPersent > master.hp)
                next = phase;
        ChangeStatus(next);
    }

    public void ChangeStatus(EnemyStatusCA? phase)
    {
        if (phase is null || phase == curSta)
            return;
        LeaveStatus(phase);
        SetStatus(phase);
    }

    public void LeaveStatus(EnemyStatusCA? phase)
    {
        foreach (var drop in curSta?.dropFVO ?? [])
            for (var count = 0; count < drop.cnt; count++)
                Drop(drop);
        curSta = null;
    }

    private void Drop(DropItemFVO drop)
    {
        var item = (ExpItem)Partner.Factory<ExpItemFactory>().Produce(drop.expid.id)!;
        var place = master.Owner.Position;
        item.SetPosition(place);
        if (item.ctrl is { } shown)
            Tweens.Jump(shown.Owner, place + Arena.Around(drop.range), (float)item.ca.jumpPower, item.ca.jumpNum, (float)item.ca.duration);
    }
}
