/// <summary>Throws cards with certain tags away.</summary>
public class BuffDiscardCardByTag(BuffDiscardCardByTagCA ca) : BuffDiscardCard(ca)
{
    public new BuffDiscardCardByTagCA ca => (BuffDiscardCardByTagCA)base.ca;

    protected override void Discard(CardSystem cards)
    {
        if (ca.cardNum < 1 || cards.hand.count < 1)
            return;
        var chosen = Choose(CardPick.Of(cards.hand));
        foreach (var card in chosen)
            Discard(card);
        Note(chosen.Count);
    }

    /// <summary>Those that are meant, and others where there are too few.</summary>
    protected List<CardProperty> Choose(List<CardProperty> from)
    {
        if (ca.cardNum >= from.Count && ca.isDiscardOther)
            return from;
        var (chosen, others) = (new List<CardProperty>(), new List<CardProperty>());
        foreach (var card in from)
        {
            if (chosen.Count == ca.cardNum)
                break;
            var isMeant = CardPick.HasTags(card, ca.tagList, ca.tagType) && ca.judgeType != "All" && CardPick.HasCost(card, ca.judgeType, ca.cost_SN);
            (isMeant ? chosen : others).Add(card);
        }
        if (ca.isDiscardOther)
            chosen.AddRange(DrawSome(others, ca.cardNum - chosen.Count));
        return chosen;
    }
}

/// <summary>The record of tags of cards that go.</summary>
public class BuffDiscardCardByTagCA : BuffDiscardCardCA
{
    public bool isDiscardOther;
    public List<CardTagFVO> tagList = [];
    public string tagType = "";
    public long cost_SN;

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}
