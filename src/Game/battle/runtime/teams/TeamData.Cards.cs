public partial class TeamData
{
    /// <summary>The changes of the side's card costs, by record.</summary>
    private readonly Dictionary<int, long> _costChanges = [];

    private readonly List<RolePassiveSkill> _rolePassiveSkillList = [];

    public void UseCard(int handIndex, Unit? target, long targetXSN, long targetZSN)
    {
        if (cardSystem.GetCardPropertyByHandIndex(handIndex) is { } card)
            UseCard(card, target, targetXSN, targetZSN, false, true, true);
    }

    /// <summary>Plays a card. The caller checks whether there is enough energy.</summary>
    public void UseCard(CardProperty cardProperty, Unit? target, long targetXSN, long targetZSN, bool isAutoUse, bool isCost, bool isHand)
    {
        if (isAutoUse)
            battleData?.RecordSkillInfo(cardProperty.card, SkillFlow.passivetimes, 1, false);
        else
        {
            Replays.AddOperationLogUseCard(Battle.GetBattleFrame(), cardProperty.handIndexLogical, targetXSN, _teamNO);
            battleData?.RecordBattleFlow(BattleFlow.card_use, 1, false);
            battleData?.RecordSkillInfo(cardProperty.card, SkillFlow.use, 1, false);
        }
        var paidSN = isCost ? Pay(cardProperty.GetCostSN(true), target) : 0;
        if (!cardProperty.Use(target, targetXSN, targetZSN, isHand) && paidSN > 0)
            AddCost(paidSN, true, false);
    }

    /// <summary>Kept for existing callers; does nothing.</summary>
    public void CheckDrawCardToStartNum() { }

    public void AddAdjustCostDic(int key, long value) => _costChanges[key] = GetAdjustCost(key) + value;

    public void RemoveAdjustCostDic(int key) => _costChanges.Remove(key);

    public void ClearAdjustCostDic() => _costChanges.Clear();

    public long GetAdjustCost(int key) => _costChanges.GetValueOrDefault(key);

    /// <summary>The change that the side's buffs make to the cost of a card in the hand.</summary>
    public long GetAdjustHandCost(CardProperty cardProperty)
    {
        var sum = 0L;
        foreach (BuffAdjustHandCost buff in buffSystem.All("AdjustHandCost"))
            if (buff.Compare(cardProperty))
                sum += buff.ca.cost_SN;
        return sum;
    }

    /// <summary>Stores a passive skill that gives its tag to cards.</summary>
    public void AddPassiveSkillCA(SkillBaseCA skillBaseCA, Unit unit)
    {
        if (skillBaseCA.tagId.id >= 0)
            _rolePassiveSkillList.Add(new(skillBaseCA, unit.ca.id));
    }

    /// <summary>The tags that passive skills give to a card, as "role|tag", separated by "#".</summary>
    public string GetCardTag(Card card)
    {
        _cardTags.Clear();
        foreach (var (skill, roleId) in _rolePassiveSkillList)
        {
            if (!CompareTool.CardTagCompare(card, skill.tagFilterList, skill.tagFilterType, false))
                continue;
            if (_cardTags.Length > 0)
                _cardTags.Append('#');
            _cardTags.Append(roleId).Append('|').Append(skill.tagId.id);
        }
        return _cardTags.ToString();
    }

    /// <summary>Returns how much was paid, since a card that plays itself may cost more than there is.</summary>
    private long Pay(long cost, Unit? target)
    {
        var paidSN = Math.Min(cost, Cost_SN);
        AddCost(-cost, false, false);
        Events.Broadcast(Enum_Event.Record_CostUse, SafeMath.SafeNumberToInt(cost));
        Events.Broadcast(Enum_Event.LeaderConditionAddCost, SafeMath.SafeNumberToInt(cost));
        if (target is not null)
            battleData?.AddRoleData(target.ca.id, DataType.EnergyCost, cost);
        return paidSN;
    }
}
