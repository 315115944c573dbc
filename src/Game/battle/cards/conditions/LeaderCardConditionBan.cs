/// <summary>Never charges by itself: only buffs and lessons can.</summary>
public class LeaderCardConditionBan : LeaderCardConditionBase
{
    public LeaderCardConditionBan(LeaderCardConditionBanCA ca) : base(ca) { }
}
