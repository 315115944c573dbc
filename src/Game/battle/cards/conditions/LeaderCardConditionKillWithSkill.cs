/// <summary>Counts those whom the skills of one of the player's crew kill.</summary>
public class LeaderCardConditionKillWithSkill : LeaderCardConditionBase
{
    public new LeaderCardConditionKillWithSkillCA ca = null!;

    public LeaderCardConditionKillWithSkill(LeaderCardConditionKillWithSkillCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionKillWithSkillCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, Count);

    private void Count(Unit killer, Unit killed, bool isSkill, Snapshot snapshot)
    {
        if (isSkill && killer.Side == Enum_Unit.Side.Team1 && killer.ca.id == ca.buffOwnerId.id && (!ca.OnlyEnemy || killed.Side == Enum_Unit.Side.Team2))
            AddProgress(1);
    }
}
