/// <summary>A unit that another unit has summoned.</summary>
public class Summon(SummonCA ca) : Unit(ca)
{
    public Unit? owner;

    /// <summary>The id of the card whose action summoned the unit, or -1.</summary>
    public int summonCardId;

    public string summonActionDataUniqueId = "";

    public new SummonCA ca => (SummonCA)base.ca;

    public Unit? Owner => owner;

    public override void InitParams()
    {
        base.InitParams();
        owner = null;
        summonCardId = -1;
        summonActionDataUniqueId = "";
    }

    /// <summary>Joins the summoner's side, and starts the entrance.</summary>
    public void SetOwner(Unit owner)
    {
        this.owner = owner;
        Side = ca.isNeutral ? Enum_Unit.Side.Team3 : owner.Side;
        controller!.ShowUp();
    }

    public void AfterSummonerDead()
    {
        HandleBuff(ca.ownerDeadAddBuffID.id, this);
        owner = null;
    }

    public override void DeadHandler()
    {
        base.DeadHandler();
        if (isAlive || owner is null)
            return;
        owner.summonList.Remove(this);
        HandleBuff(ca.deadAddBuffToOwner.id, owner);
    }

    public void FightEnd() => HandleBuff(ca.fightEndBuffId.id, this);

    private void HandleBuff(int buffId, Unit target)
    {
        if (buffId < 1 || !target.isAlive)
            return;
        var snapshot = CopySnapshot(hasParameters: false);
        snapshot.actionData!.SetBuffExchange(this);
        var buff = Buffs.Produce(buffId, this, snapshot, null, target, target.GetUnitOffsetPosition(), true, ca.id, owner?.sid ?? -1);
        if (buff is not null)
        {
            buff.snapshot!.SetSkillRateSN(null, 1);
            target.AddBuff(buff);
        }
        snapshot.Recycle();
    }
}

/// <summary>The record of a summoned unit.</summary>
[Unexported]
public class SummonCA : UnitCA
{
    [Reference<BuffFactory>("召唤者死亡添加buff", "BUFF树", After = nameof(isImmuneEnemy))] public FactoryOrder ownerDeadAddBuffID = new();
    [Reference<BuffFactory>("死亡给召唤者添加buff", "BUFF树")] public FactoryOrder deadAddBuffToOwner = new();
    [Reference<BuffFactory>("战斗结束执行的Buff", "BUFF树")] public FactoryOrder fightEndBuffId = new();
}
