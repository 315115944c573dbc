/// <summary>Compares cards by position, tag and owner, and units by tag.</summary>
public static class CompareTool
{
    /// <summary>Whether a card has an index in the hand; negative ones count from the end.</summary>
    public static bool CardHandIndexCompare(int handIndex, int handCount, int targetHandIndex) =>
        handIndex == (targetHandIndex < 0 ? targetHandIndex + handCount : targetHandIndex);

    /// <summary>Whether a card is in a range of the hand. The start is 1 for the first card; from -1, the last, the range runs backwards.</summary>
    public static bool CardHandIndexCompare(int handIndex, int handCount, int targetHandIndexStart, int rangeCount)
    {
        if (targetHandIndexStart == 0 || rangeCount == 0)
            return false;
        if (targetHandIndexStart > 0)
            return handIndex + 1 >= targetHandIndexStart && handIndex + 1 < targetHandIndexStart + rangeCount;
        var fromEnd = handIndex - handCount;
        return fromEnd <= targetHandIndexStart && fromEnd > targetHandIndexStart - rangeCount;
    }

    public static bool CardTagCompare(List<CardTagFVO>? tagList, int tagId)
    {
        if (tagList is not null)
            foreach (var tag in tagList)
                if (tag.tagId.id == tagId)
                    return true;
        return false;
    }

    public static bool CardTagCompare(List<CardTagFVO>? cardTagList, CardTagFVO targetTag, bool isReverse) =>
        CardTagCompare(cardTagList, targetTag.tagId.id) != isReverse;

    /// <summary>Whether a card has all wanted tags ("And"), none of them ("Wrong"), or else at least one. Reversed, missing tags count.</summary>
    public static bool CardTagCompare(List<CardTagFVO>? sourcesTagList, List<CardTagFVO>? targetTagList, string compareType, bool isReverse)
    {
        if (targetTagList is not { Count: > 0 })
            return true;
        if (sourcesTagList is not { Count: > 0 } || compareType == "And" && !isReverse && targetTagList.Count > sourcesTagList.Count)
            return false;
        var (fitting, present) = (0, 0);
        foreach (var target in targetTagList)
        {
            var isPresent = CardTagCompare(sourcesTagList, target.tagId.id);
            present += isPresent ? 1 : 0;
            fitting += isPresent != isReverse ? 1 : 0;
        }
        return compareType switch
        {
            "And" => fitting == targetTagList.Count,
            "Wrong" => present == 0,
            _ => fitting > 0,
        };
    }

    public static bool CardTagCompare(Card card, List<CardTagFVO>? tagList, string compareType, bool isReverse) =>
        CardTagCompare(card.TagList, tagList, compareType, isReverse);

    /// <summary>Whether a unit has at least one of the wanted tags ("Or"), all of them ("And") or none ("Wrong").</summary>
    public static bool CheckUnitTag(List<UnitTagFVO>? targetTagList, List<UnitTagFVO>? unitTagList, string compareType)
    {
        if (targetTagList is not { Count: > 0 })
            return true;
        if (unitTagList is null)
            return compareType == "Wrong";
        var present = 0;
        foreach (var target in targetTagList)
            present += Holds(unitTagList, target.tagId.id) ? 1 : 0;
        return compareType switch
        {
            "Or" => present > 0,
            "And" => present == targetTagList.Count && unitTagList.Count >= present,
            "Wrong" => present == 0,
            _ => false,
        };
    }

    public static bool CardOwnerCompare(Card card, Unit target) => card.owner == target;

    private static bool Holds(List<UnitTagFVO> tags, int tagId)
    {
        foreach (var tag in tags)
            if (tag.tagId.id == tagId)
                return true;
        return false;
    }
}
