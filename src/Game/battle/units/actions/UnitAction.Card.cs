public partial class UnitAction
{
    /// <summary>The attributes that the card adds to the owner's while the action runs.</summary>
    public Dictionary<string, PropertyUnit> cardPropertyDic = null!;

    private bool _isCardPropertyAdded;

    public void AddCardProperty()
    {
        if (!_isCardPropertyAdded && cardPropertyDic.Count > 0)
            ChangeOwner(isAdded: true);
    }

    /// <summary>Removes the card's attributes from the owner's, if they were added.</summary>
    public void RemoveCardProperty()
    {
        if (_isCardPropertyAdded)
            ChangeOwner(isAdded: false);
    }

    /// <summary>Copies a card's attributes, except for those about the card itself.</summary>
    public void CopyCardProperty(CardProperty card)
    {
        RecycleCardProperty();
        foreach (var (type, unit) in card.property.propertyDic)
            if (type is not ("CostOffset" or "TempCostOffset" or "SkillLv"))
                CopyUnit(type, unit);
    }

    public void CopyCardProperty(UnitAction action)
    {
        RecycleCardProperty();
        foreach (var (type, unit) in action.cardPropertyDic)
            CopyUnit(type, unit);
    }

    private void ChangeOwner(bool isAdded)
    {
        _isCardPropertyAdded = isAdded;
        var times = isAdded ? 1 : -1;
        var property = _owner!.property;
        foreach (var (type, unit) in cardPropertyDic)
        {
            if (Property.CheckIsMultiplier(type))
            {
                property.AddAttributeTimes(unit.GetValueSN(), type, "Number", times);
                continue;
            }
            property.AddAttributeTimes(unit.baseNumber_SN, type, "Number", times);
            property.AddAttributeTimes(unit.basePercent_SN, type, "Percent", times);
            property.AddAttributeTimes(unit.basePercentDown_SN, type, "PercentDown", times);
            property.AddAttributeTimes(unit.baseMultiplier_SN, type, "Multiplier", times);
        }
        property.handleSnapshot();
    }

    private void CopyUnit(string type, PropertyUnit from)
    {
        var unit = Snapshots.NewValue(type);
        unit.Clone(from);
        cardPropertyDic.Add(type, unit);
    }

    private void RecycleCardProperty()
    {
        foreach (var unit in cardPropertyDic.Values)
            unit.Recycle();
        cardPropertyDic.Clear();
        _isCardPropertyAdded = false;
    }
}
