public partial class UnitManager
{
    private const int NoLimit = 99;

    private List<Unit> _tempTargetList = null!;

    /// <summary>
    /// Selects among candidates: by row, position and target, by a buff, then by tags and an attribute, and finally by number. The
    /// candidates' list is changed in the process. Names are those of the enumerations that the records use.
    /// </summary>
    public void GetTargetList(
        List<Unit> allTargetList, List<Unit> resultList, int targetCount, string condition, string attType, string numberType, long numberSN, List<UnitTagFVO>? tagList,
        int buffId, string buffJudgeType, int buffLevel, int buffTypeId, string filterStance, string filterPosition, long x_SN, Unit? owner, bool isAimSelf, bool isRandom, string compareType) =>
        Choose(
            new("", tagList, attType, condition, numberType, numberSN, targetCount, buffTypeId, buffId, buffJudgeType, buffLevel, filterStance, filterPosition, isAimSelf, compareType),
            allTargetList, resultList, x_SN, owner, isRandom);

    internal void Choose(in UnitSearch search, List<Unit> all, List<Unit> chosen, long xSN, Unit? owner, bool isRandom)
    {
        chosen.Clear();
        KeepRow(all, search.Stance);
        KeepPlace(all, search.Position, xSN);
        if (search.IsAimSelf)
            KeepAiming(all, owner);
        var candidates = FilterByBuff(all, search);
        if (search.Condition is "Max" or "Min" or "Greater" or "Less")
            Order(candidates, search.Condition, search.AttributeType, search.NumberType, search.NumberSN);
        foreach (var unit in candidates)
        {
            if (!FitsCondition(unit, search, out var isLast))
            {
                if (isLast)
                    break;
                continue;
            }
            if (unit.TagFilter(search.Tags, search.TagType))
                chosen.Add(unit);
        }
        Trim(chosen, search.Most < 1 ? NoLimit : search.Most, owner, isRandom, isOrdered: search.Condition is not "All");
    }

    private static void KeepRow(List<Unit> list, string stance)
    {
        var (first, last) = stance switch
        {
            nameof(Enum_Unit.Stance.FrontRow) => (0, 1),
            nameof(Enum_Unit.Stance.MiddleRow) => (2, 2),
            nameof(Enum_Unit.Stance.BackRow) => (3, 3),
            _ => (int.MinValue, int.MaxValue),
        };
        for (var index = list.Count - 1; index >= 0; index--)
            if (list[index].ca.line < first || list[index].ca.line > last)
                list.RemoveAt(index);
    }

    // Keeps all units at the smallest or the largest distance.
    private static void KeepPlace(List<Unit> list, string position, long x_SN)
    {
        var isFront = position == nameof(Enum_Unit.Position.FrontPos);
        if (!isFront && position != nameof(Enum_Unit.Position.BackPos))
            return;
        var best = isFront ? long.MaxValue : 0;
        foreach (var unit in list)
            best = isFront ? Math.Min(best, Math.Abs(x_SN - unit.x_SN)) : Math.Max(best, Math.Abs(x_SN - unit.x_SN));
        for (var index = list.Count - 1; index >= 0; index--)
            if (Math.Abs(x_SN - list[index].x_SN) != best)
                list.RemoveAt(index);
    }

    private static void KeepAiming(List<Unit> list, Unit? owner)
    {
        for (var index = list.Count - 1; index >= 0; index--)
            if (list[index].ActingController is not { } controller || controller.Target != owner)
                list.RemoveAt(index);
    }

    private List<Unit> FilterByBuff(List<Unit> list, in UnitSearch search)
    {
        if (search is { GroupId: < 1, BuffId: < 1 })
            return list;
        _tempTargetList.Clear();
        foreach (var unit in list)
            if (search.GroupId > 0 ? unit.buffSystem.GetBuffByBuffType(search.GroupId) is { IsEnd: false } : FitsBuff(unit.buffSystem.GetSpecifiedBuff(search.BuffId), search.BuffJudge, search.BuffLevel))
                _tempTargetList.Add(unit);
        return _tempTargetList;
    }

    // A unit without the buff is treated as below every level.
    private static bool FitsBuff(BuffSustain? buff, string judgeType, int level) => judgeType switch
    {
        nameof(Enum_Buff.JudgeType.Equal) => buff?.Level == level,
        nameof(Enum_Buff.JudgeType.Greater) => buff?.Level > level,
        nameof(Enum_Buff.JudgeType.Less) => buff is null || buff.Level < level,
        _ => false,
    };

    private static void Order(List<Unit> list, string condition, string attType, string numberType, long numberSN)
    {
        var isByShare = condition is "Max" or "Min" && numberType == "Percent" && numberSN == 0;
        var isLargestFirst = condition is "Max" or "Greater";
        for (var index = 1; index < list.Count; index++)
            for (var place = index; place > 0 && ComesBefore(list[place], list[place - 1], attType, isByShare, isLargestFirst); place--)
                (list[place], list[place - 1]) = (list[place - 1], list[place]);
    }

    // Ties are broken by the order of creation; for the smallest share of hit points, in reverse.
    private static bool ComesBefore(Unit unit, Unit other, string attType, bool isByShare, bool isLargestFirst)
    {
        var valueSN = isByShare ? CountShare(unit, "CurrentHp") : unit.property.GetValueSN(attType);
        var otherSN = isByShare ? CountShare(other, "CurrentHp") : other.property.GetValueSN(attType);
        if (valueSN != otherSN)
            return valueSN > otherSN == isLargestFirst;
        var isEarlier = (unit.produceFrame, unit.produceIndex).CompareTo((other.produceFrame, other.produceIndex)) < 0;
        return isEarlier == (!isByShare || isLargestFirst);
    }

    private static long CountShare(Unit unit, string attType) => SafeMath.Division(unit.property.GetValueSN(attType), unit.property.GetValueSN("HpMax"));

    // The list is sorted: after the first unit beyond the threshold, none matches.
    private static bool FitsCondition(Unit unit, in UnitSearch search, out bool isLast)
    {
        isLast = false;
        switch (search.Condition)
        {
            case "All":
                return true;
            case "Max" or "Min":
                return search.NumberType == "Number" || search is { NumberType: "Percent", NumberSN: 0 };
            case "Greater" or "Less" when search is { NumberType: "Number" } or { NumberType: "Percent", AttributeType: "CurrentHp" }:
                var valueSN = search.NumberType == "Number" ? unit.property.GetValueSN(search.AttributeType) : CountShare(unit, search.AttributeType);
                isLast = search.Condition == "Greater" ? valueSN <= search.NumberSN : valueSN >= search.NumberSN;
                return !isLast;
            default:
                return false;
        }
    }

    private static void Trim(List<Unit> list, int limit, Unit? owner, bool isRandom, bool isOrdered)
    {
        if (list.Count > limit && !isOrdered && !isRandom && owner is not null)
            OrderByDistance(list, owner);
        while (list.Count > limit)
            list.RemoveAt(isRandom ? SafeMath.SafeNumberToInt(SafeMath.RandomSN() * list.Count) : list.Count - 1);
    }

    private static void OrderByDistance(List<Unit> list, Unit owner)
    {
        for (var index = 1; index < list.Count; index++)
            for (var place = index; place > 0 && CountDistance(list[place], owner) < CountDistance(list[place - 1], owner); place--)
                (list[place], list[place - 1]) = (list[place - 1], list[place]);
    }
}
