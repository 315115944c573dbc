/// <summary>Helper methods for buffs that select cards.</summary>
internal static class CardPick
{
    /// <summary>The cards of the holder's side, or null.</summary>
    public static CardSystem? CardsOf(IBuffSystem? holder) =>
        holder is null ? null : Partner.Manager<BattleControlManager>().GetTeamData(holder.GetTeamNO())?.cardSystem;

    /// <summary>Draws a random index below a count.</summary>
    public static int Draw(int count) => SafeMath.SafeNumberToInt(SafeMath.RandomSN() * count);

    /// <summary>Truncates a list to a count: keeps random entries, or the first ones.</summary>
    public static void Keep<T>(List<T> list, int count, bool isRandom)
    {
        while (list.Count > Math.Max(0, count))
            list.RemoveAt(isRandom ? Draw(list.Count) : list.Count - 1);
    }

    /// <summary>Copies the nodes of a pile, starting at the given one, so that a loop may change the pile.</summary>
    public static List<LinkNode<CardProperty>> From(LinkNode<CardProperty>? node)
    {
        var nodes = new List<LinkNode<CardProperty>>();
        for (; node is not null; node = node.next)
            nodes.Add(node);
        return nodes;
    }

    public static List<CardProperty> Of(LinkHead<CardProperty> pile) => From(pile.first).ConvertAll(static node => node.item!);

    /// <summary>Iterates over chosen cards, and skips those that have moved because of an earlier one.</summary>
    public static IEnumerable<CardProperty> InPlace(List<CardProperty> chosen) => InPlace(chosen, static card => card);

    public static IEnumerable<LinkNode<CardProperty>> InPlace(List<LinkNode<CardProperty>> chosen) => InPlace(chosen, static node => node.item);

    /// <summary>Whether a card's cost meets a condition.</summary>
    public static bool HasCost(CardProperty card, string condition, long costSN) =>
        condition is "All" or "Max" or "Min" || Comparison.Holds(condition, card.GetCostSN(true), costSN);

    /// <summary>The highest or lowest cost among some cards for "Max" or "Min"; otherwise the given cost.</summary>
    public static long CostOf(List<CardProperty> cards, string condition, long otherwiseSN) => condition switch
    {
        "Max" when cards.Count > 0 => cards.Max(static card => card.GetCostSN(true)),
        "Min" when cards.Count > 0 => cards.Min(static card => card.GetCostSN(true)),
        _ => otherwiseSN,
    };

    /// <summary>Like <see cref="HasCost"/>, but "Max" and "Min" require exactly the given cost.</summary>
    public static bool HasExactCost(CardProperty card, string condition, long costSN) => HasCost(card, condition is "Max" or "Min" ? "Equal" : condition, costSN);

    public static bool HasTags(CardProperty card, List<CardTagFVO> tags, string compareType) => card.card is { } held && CompareTool.CardTagCompare(held, tags, compareType, false);

    private static IEnumerable<T> InPlace<T>(List<T> chosen, Func<T, CardProperty?> cardOf)
    {
        var places = chosen.ConvertAll(PlaceOf);
        for (var index = 0; index < chosen.Count; index++)
            if (PlaceOf(chosen[index]) == places[index])
                yield return chosen[index];

        (CardProperty?, Enum_Cards.CardViewState?) PlaceOf(T item) => (cardOf(item), cardOf(item)?.state);
    }
}
