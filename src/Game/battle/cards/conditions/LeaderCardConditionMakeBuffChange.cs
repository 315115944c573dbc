/// <summary>Counts the levels that the player's crew gives or takes.</summary>
public class LeaderCardConditionMakeBuffChange : LeaderCardConditionBase
{
    public new LeaderCardConditionMakeBuffChangeCA ca = null!;

    public LeaderCardConditionMakeBuffChange(LeaderCardConditionMakeBuffChangeCA ca) : base(ca) { }

    protected override bool IsTimed => ca.isTimeProg;

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionMakeBuffChangeCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, Count);

    public override void RemoveListener() => _eventManager.RemoveListener<BuffSustain, int>(Enum_Event.BuffLevelChange, Count);

    private void Count(BuffSustain buff, int difference)
    {
        if (buff.ca.id == ca.buffFO.id && buff.owner?.Side == Enum_Unit.Side.Team1 && (difference > 0 ? ca.isPositive : ca.isNegative))
            AddProgress(Math.Abs(difference) * ca.progAddNum);
    }
}
