/// <summary>Follows the level of one of the leader's buffs.</summary>
public class LeaderCardConditionLeaderBuffLevel : LeaderCardConditionBase
{
    public new LeaderCardConditionLeaderBuffLevelCA ca = null!;

    public LeaderCardConditionLeaderBuffLevel(LeaderCardConditionLeaderBuffLevelCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (LeaderCardConditionLeaderBuffLevelCA)base.ca;
    }

    public override void AddListener() => _eventManager.AddListener<BuffSustain, int>(Enum_Event.BuffLevelChange, Follow);

    public override void RemoveListener() => _eventManager.RemoveListener<BuffSustain, int>(Enum_Event.BuffLevelChange, Follow);

    private void Follow(BuffSustain buff, int difference)
    {
        if (buff.ca.id == ca.buffFO.id && buff.target is Unit holder && holder == Leader)
            SetProgress(buff.Level);
    }
}
