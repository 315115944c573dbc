/// <summary>A skill that a card plays.</summary>
public class SkillActive(SkillActiveCA ca) : SkillBase(ca)
{
    public new SkillActiveCA ca => (SkillActiveCA)base.ca;
}

/// <summary>The record of a skill that a card plays.</summary>
public class SkillActiveCA : SkillBaseCA
{
    [Heading("主动技能")]
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardID = new();

    /// <summary>The buff that the leader gets whenever the leader's card is charged.</summary>
    [Heading("队长卡设置")]
    [Reference<BuffFactory>("充能完毕触发|队长卡充能完毕，队长触发Buff")] public FactoryOrder leaderCardEnableBuffId = new();

    /// <summary>The conditions that charge the card when it is the leader's.</summary>
    [Property("队长卡触发条件", Columns = "leaderCardConditionFO")]
    public List<LeaderCardConditionFVO> leaderCardConditionList = [];

    [Obsolete("use leaderCardConditionDesc"), TranslatedText("队长技条件替换前|(在这里做修改!!)")] public string templeaderCardConditionDesc = "";
    [TranslatedText("(勿改)队长技条件描述")] public string leaderCardConditionDesc = "";
}

/// <summary>One of the conditions that charge a leader's card.</summary>
public class LeaderCardConditionFVO
{
    [Reference<LeaderCardConditionFactory>("触发条件")] public FactoryOrder leaderCardConditionFO = new();
}
