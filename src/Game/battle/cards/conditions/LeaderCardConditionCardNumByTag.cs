/// <summary>Compares the number of cards with certain tags that the side has.</summary>
public class LeaderCardConditionCardNumByTag(LeaderCardConditionCardNumByTagCA ca) : LeaderCardConditionBase(ca)
{
    public new LeaderCardConditionCardNumByTagCA ca => (LeaderCardConditionCardNumByTagCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public override void UpdatePrivate()
    {
        if (teamData?.cardSystem is not { } cards)
            return;
        var count = (ca.isIncludeDeck ? Count(cards.deck) : 0) + (ca.isIncludeHand ? Count(cards.hand) : 0) + (ca.isIncludeGrave ? Count(cards.graveyard) : 0);
        SetProgress(Comparison.Holds(ca.judgeType, count, ca.cardNum) ? 1 : 0);
    }

    private int Count(LinkHead<CardProperty> pile)
    {
        var count = 0;
        for (var node = pile.first; node is not null; node = node.next)
            if (CompareTool.CardTagCompare(node.item!.card!, ca.tagList, ca.tagType, false))
                count++;
        return count;
    }
}

/// <summary>The record of a condition on the number of cards with certain tags.</summary>
public class LeaderCardConditionCardNumByTagCA : LeaderCardConditionBaseCA
{
    [Property("包含牌库")] public bool isIncludeDeck;
    [Property("包含手牌")] public bool isIncludeHand;
    [Property("包含墓地")] public bool isIncludeGrave;
    [References<TagFactory>("标签列表", "标签", Columns = "tagId")] public List<CardTagFVO> tagList = [];
    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("卡牌数量")] public int cardNum;
}
