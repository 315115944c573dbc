public partial class BuffSustain
{
    // The value of each row of attributes, cached until the buff is recycled.
    private readonly List<long> _skillRateValues = [];

    /// <summary>The level whose attributes are applied to the holder, or -1 if there are none yet.</summary>
    protected int _heldLevel;

    // The level whose attributes the holder should get. It exceeds the maximum only in a buff that follows another one.
    private int _dueLevel;

    private bool IsSameRow => ca.isSameAttribute;

    /// <summary>Adds levels and updates the holder's attributes. Without isChangeAtt it only sets the level.</summary>
    public void SetLevel(int level, bool isChangeAtt)
    {
        if (!isChangeAtt)
        {
            Level = Math.Min(levelMax, level);
            return;
        }
        var last = Level;
        Level = Math.Max(0, Math.Min(levelMax, last + level));
        OnLevelChangeAtt(Level, last);
    }

    /// <summary>Adds the levels of another buff of the same record. At the maximum, the holder gets the record's buff for it.</summary>
    public virtual void AddLevel(int levels)
    {
        SetLevel(levels, true);
        ShowLevelInfo();
        if (Level < 1)
            OnDispel(false);
        else
            OnLevelChangeEffect();
        if (Level >= levelMax && ca.maxLevelBuffId.id > 0)
            AddNext(ca.maxLevelBuffId.id, target);
    }

    /// <summary>Raises the event for a new level, and updates the holder's attributes.</summary>
    protected void OnLevelChangeAtt(int currentLevel, int lastLevel)
    {
        if (currentLevel == lastLevel)
            return;
        _dueLevel = currentLevel;
        Level = Math.Min(levelMax, currentLevel);
        eventManager.Broadcast(Enum_Event.BuffLevelChange, this, currentLevel - lastLevel);
        // A listener may have changed the level again, and with it the attributes.
        if (ca.attributeChangeList.Count == 0 || _heldLevel < 0 || _heldLevel == _dueLevel)
            return;
        (lastLevel, _heldLevel) = (_heldLevel, _dueLevel);
        if (IsSameRow)
            AddAttribute(ca.attributeChangeList[0], _skillRateValues[0], _heldLevel - lastLevel);
        else
            ExchangeRows(_heldLevel, lastLevel);
        foreach (BuffEffectAmendment follower in Others("BuffFixer"))
            if (follower.ca.targetBuffId.id == ca.id)
                follower.AmendmetAttribute(Level);
    }

    // Only the rows of the current level apply.
    private void ExchangeRows(int currentLevel, int lastLevel)
    {
        for (var index = 0; index < ca.attributeChangeList.Count; index++)
        {
            var row = ca.attributeChangeList[index];
            var level = Math.Max(1, row.level);
            if (level == currentLevel)
                AddAttribute(row, _skillRateValues[index], 1);
            else if (level == lastLevel)
                AddAttribute(row, _skillRateValues[index], -1);
        }
    }

    private void AddAttribute(BuffDotAttributeChangeFVO row, long amountSN, int times)
    {
        target!.property.AddAttributeTimes(amountSN, row.attributeType, row.numberType, times);
        if (target is Unit && row.attributeType is not ("Atk" or "Def" or "HpMax" or "CurrentHp"))
            foreach (BuffAttributeTransfer transfer in Others("AttributeTransfer"))
                transfer.Transfer(amountSN * times, row.attributeType);
    }

    private void CountAttributes()
    {
        if (_skillRateValues.Count > 0)
            return;
        var baseSN = ParamOr(ca.baseRateTag, ca.baseValue_SN);
        foreach (var row in ca.attributeChangeList)
        {
            _skillRateValues.Add(SafeMath.Multiplication(baseSN, ParamOr(row.rateTag, row.value_SN)));
            if (IsSameRow)
                break;
        }
    }

    // A skill of the buff's owner may override the values.
    private void SetSelectSkillRate()
    {
        if (OwningPlayer is not { } player)
            return;
        var baseSN = ParamOr(ca.baseRateTag, ca.baseValue_SN);
        for (var index = 0; index < _skillRateValues.Count; index++)
            if (GetSkillRateSN(ca.attributeChangeList[index], player) is not 0 and var rateSN)
                _skillRateValues[index] = SafeMath.Multiplication(baseSN, rateSN);
    }

    private static long GetSkillRateSN(BuffDotAttributeChangeFVO row, Player player) =>
        row.skillSelect == "Default" || row.rateTag == "" ? 0 : player.RateOf(row.skillSelect, row.rateTag) ?? SafeMath.safeNumberTime;

    // Removes the share of the snapshot's values that belongs to the removed levels.
    private void DispelValue(int level)
    {
        if (ca.overlayType != "AddSource")
            return;
        foreach (var row in ca.sourceList)
            snapshot!.AddAttributeBase(-(snapshot.GetValueSN(row.sourceType, false) / Level) * level, row.sourceType, "Number");
    }
}
