/// <summary>Changes the card rules of its holder's side.</summary>
public class BuffAdjustTeamAttribute(BuffAdjustTeamAttributeCA ca) : BuffSustain(ca)
{
    // Stores the added values, since a tag's value may change before they are removed.
    private readonly List<(TeamBuffAdjustAttributeFVO, long)> _changes = [];

    public new BuffAdjustTeamAttributeCA ca => (BuffAdjustTeamAttributeCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AdjustAttribute(true, null);
        return 0;
    }

    public override void OverlayAddSource(BuffSustain buff)
    {
        base.OverlayAddSource(buff);
        if (buff is BuffAdjustTeamAttribute other)
            AdjustAttribute(true, other);
    }

    /// <summary>Applies the changes of a buff, this one or another, or undoes all that were applied.</summary>
    public void AdjustAttribute(bool addAttribute, BuffAdjustTeamAttribute? other)
    {
        if (target is null || Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO()) is not { } team)
            return;
        if (addAttribute)
            (other ?? this).AddChangesTo(_changes, team.property);
        else
            foreach (var (row, valueSN) in _changes)
                Change(team.property, row, valueSN, !row.isAddAttribute);
        if (!addAttribute)
            _changes.Clear();
    }

    protected override void Undo() => AdjustAttribute(false, null);

    private void AddChangesTo(List<(TeamBuffAdjustAttributeFVO, long)> noted, Property side)
    {
        foreach (var row in ca.adjustTeamAttribute)
        {
            var valueSN = snapshot!.GetSkillParamSN(row.rateTag) is >= 0 and var taggedSN ? taggedSN : row.value_SN;
            noted.Add((row, valueSN));
            Change(side, row, valueSN, row.isAddAttribute);
        }
    }

    private void Change(Property side, TeamBuffAdjustAttributeFVO row, long valueSN, bool isAdded)
    {
        side.AddAttributeTimes(valueSN, row.attributeType, row.numberType, isAdded ? 1 : -1);
        if (row.attributeType == "CostRestore")
            eventManager.Broadcast(Enum_Event.OnCostRestoreChange);
    }
}

/// <summary>The record of changes to a side's card rules.</summary>
public class BuffAdjustTeamAttributeCA : BuffSustainCA
{
    [Property("小队属性列表", Columns = "attributeType")] public List<TeamBuffAdjustAttributeFVO> adjustTeamAttribute = [];
}

/// <summary>One of a side's attributes.</summary>
public class TeamBuffAdjustAttributeFVO
{
    [Choice<Enum_Unit.TeamAttritebuteType>("属性类型")] public string attributeType = nameof(Enum_Unit.TeamAttritebuteType.DrawCardAfterDiscardBtn);
    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long value_SN;
    [Property("属性值标签")] public string rateTag = "";

    /// <summary>The value is added while the buff lasts, otherwise subtracted.</summary>
    [Property("增加属性")] public bool isAddAttribute = true;
}
