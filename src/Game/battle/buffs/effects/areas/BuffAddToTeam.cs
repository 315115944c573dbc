/// <summary>Gives a buff to the player's side as a whole.</summary>
public class BuffAddToTeam(BuffAddToTeamCA ca) : BuffBase(ca)
{
    public new BuffAddToTeamCA ca => (BuffAddToTeamCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.buffId.id > 0 && ProduceNext(ca.buffId.id, target) is { } next)
            Partner.Manager<BattleControlManager>().GetTeamData(1)?.AddBuff(next);
        return 0;
    }
}

/// <summary>The record of a buff for the player's side.</summary>
public class BuffAddToTeamCA : BuffBaseCA
{
    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();
}
