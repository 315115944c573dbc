public partial class BuffSustain
{
    /// <summary>Merges another buff of the same record, which is never started.</summary>
    public virtual void Overlay(BuffSustain buff)
    {
        switch (ca.overlayType)
        {
            case "UseNew":
                OverlayUseNew(buff);
                return;
            case "AddSource":
                OverlayAddSource(buff);
                break;
            case "UseHigher":
                OverlayUseHigher(buff);
                break;
        }
        AddLevel(buff.Level);
        OverlayTime(buff, ca.overlayTimeType);
        CreateAppearEffect(target);
        TryAddBuffTags();
    }

    /// <summary>Restarts with the new buff's snapshot and owner. The values of the attributes are kept, and applied for the new level.</summary>
    public virtual void OverlayUseNew(BuffSustain buff)
    {
        var last = Level;
        SetSnapshot(buff.snapshot);
        OnLevelChangeAtt(Level, last);
        SetOwner(buff.owner);
    }

    /// <summary>Adds the values of the new buff's snapshot. Levels above the maximum lose their share of the old value.</summary>
    public virtual void OverlayAddSource(BuffSustain buff)
    {
        foreach (var row in buff.ca.sourceList)
        {
            var isCustom = row.sourceType == "CustomData";
            var key = isCustom ? row.customSourceTag : row.sourceType;
            var addedSN = buff.snapshot!.GetValueSN(key, isCustom);
            if (levelMax < buff.Level + Level)
            {
                var heldSN = snapshot!.GetValueSN(key, isCustom);
                var shareSN = SafeMath.Division(heldSN, SafeMath.IntToSafeNumber(Level));
                addedSN += SafeMath.Multiplication(shareSN, SafeMath.IntToSafeNumber(levelMax - buff.Level)) - heldSN;
            }
            snapshot!.AddAttributeBase(addedSN, key, "Number", isCustom);
        }
    }

    /// <summary>Takes over the new buff's attribute if it is higher and both buffs have the same level.</summary>
    public virtual void OverlayUseHigher(BuffSustain buff)
    {
        if (buff.Level != Level || FindRow() is not (>= 0 and var index))
            return;
        var times = IsSameRow ? Level : 1;
        var (oldSN, newSN) = (_skillRateValues[index], buff._skillRateValues[index]);
        if (newSN <= oldSN || times < 1)
            return;
        var row = ca.attributeChangeList[index];
        _skillRateValues[index] = newSN;
        snapshot!.AddAttributeBase((newSN - oldSN) * times, row.attributeType, "Number");
        if (_heldLevel == Level)
            Exchange(row, oldSN, newSN, times);
        SetOwner(buff.owner);
    }

    /// <summary>Combines the remaining time with another buff's, by the name of an <see cref="Enum_Buff.OverlayTimeType"/>.</summary>
    public virtual void OverlayTime(BuffSustain buff, string overlayType)
    {
        if (overlayType == "Add")
            CurrentFrame = lastingFrame = CurrentFrame + AdjustFrame(buff.CurrentFrame);
        else if (overlayType == "Reset")
            CurrentFrame = lastingFrame;
    }

    // One factor is removed before the other is applied: no quotient leads from 0 to another number.
    private void Exchange(BuffDotAttributeChangeFVO row, long oldSN, long newSN, int times)
    {
        if (!Property.IsMultiplied(row.attributeType, row.numberType))
        {
            AddAttribute(row, newSN - oldSN, times);
            return;
        }
        AddAttribute(row, oldSN, -times);
        AddAttribute(row, newSN, times);
    }

    // The rows are sorted by level: finds the last one that the current level reaches.
    private int FindRow()
    {
        if (IsSameRow)
            return ca.attributeChangeList.Count > 0 ? 0 : -1;
        var index = ca.attributeChangeList.Count - 1;
        while (index >= 0 && ca.attributeChangeList[index].level > Level)
            index--;
        return index;
    }

    /// <summary>Applies the changes by the holder's other buffs to a duration: first added frames, then factors.</summary>
    private int AdjustFrame(int frame)
    {
        var (flatSN, factorSN) = (0L, 0L);
        foreach (BuffAdjustSustainBase adjuster in Others("AdjustSustain"))
            if (adjuster.Compare(this))
            {
                var valueSN = adjuster.CountSN(this);
                if (adjuster.ca.isPrecent)
                    factorSN += valueSN;
                else
                    flatSN += valueSN;
            }
        var sumSN = SafeMath.IntToSafeNumber(frame) + flatSN;
        return SafeMath.SafeNumberToInt(factorSN > 0 ? SafeMath.Multiplication(sumSN, factorSN) : sumSN);
    }
}
