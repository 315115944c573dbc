/// <summary>A skill that a card plays.</summary>
public class SkillActive(SkillActiveCA ca) : SkillBase(ca)
{
    public new SkillActiveCA ca => (SkillActiveCA)base.ca;
}

/// <summary>The record of a skill that a card plays.</summary>
public class SkillActiveCA : SkillBaseCA
{
    public FactoryOrder cardID = new();

    /// <summary>What the leader gets whenever the leader's card has charged.</summary>
    public FactoryOrder leaderCardEnableBuffId = new();

    /// <summary>What charges the card when it is the leader's.</summary>
    public List<LeaderCardConditionFVO> leaderCardConditionList = [];

    public string templeaderCardConditionDesc = "";
    public string leaderCardConditionDesc = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(cardID);
        handler.AddId(leaderCardEnableBuffId);
    }
}

/// <summary>One of the conditions that charge a leader's card.</summary>
public class LeaderCardConditionFVO
{
    public FactoryOrder leaderCardConditionFO = new();
}
