/// <summary>Looks whether the side has so many cards with certain tags.</summary>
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
        var num = (ca.isIncludeDeck ? Count(cards.deck) : 0) + (ca.isIncludeHand ? Count(cards.hand) : 0) + (ca.isIncludeGrave ? Count(cards.graveyard) : 0);
        var isFitting = ca.judgeType switch
        {
            "Greater" => num > ca.cardNum,
            "Less" => num < ca.cardNum,
            "Equal" => num == ca.cardNum,
            _ => false,
        };
        SetProgress(isFitting ? 1 : 0);
    }

    private int Count(LinkHead<CardProperty> pile)
    {
        var num = 0;
        for (var node = pile.first; node is not null; node = node.next)
            if (CompareTool.CardTagCompare(node.item!.card!, ca.tagList, ca.tagType, false))
                num++;
        return num;
    }
}

/// <summary>The record of a condition that looks whether the side has so many cards with certain tags.</summary>
public class LeaderCardConditionCardNumByTagCA : LeaderCardConditionBaseCA
{
    public bool isIncludeDeck;
    public bool isIncludeHand;
    public bool isIncludeGrave;
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public string judgeType = "";
    public int cardNum;
}
