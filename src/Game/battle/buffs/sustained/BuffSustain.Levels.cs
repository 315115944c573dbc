public partial class BuffSustain
{
    // The value of each row of attributes, worked out once until the buff is recycled.
    private readonly List<long> _skillRateValues = [];

    // The level whose attributes the holder has, or -1 before it gets any.
    private int _heldLevel;

    private bool IsSameRow => ca.isSameAttribute;

    /// <summary>Adds levels and changes the holder's attributes; or, without isChangeAtt, only sets the level.</summary>
    public void SetLevel(int lv, bool isChangeAtt)
    {
        if (!isChangeAtt)
        {
            Level = Math.Min(levelMax, lv);
            return;
        }
        var last = Level;
        Level = Math.Max(0, Math.Min(levelMax, last + lv));
        OnLevelChangeAtt(last);
    }

    /// <summary>Adds the levels of another buff of its kind. Whenever that reaches the maximum, the holder gets the record's buff for it.</summary>
    public virtual void AddLevel(int levelNum)
    {
        SetLevel(levelNum, true);
        ShowLevelInfo();
        if (Level < 1)
            OnDispel(false);
        else
            OnLevelChangeEffect();
        if (Level >= levelMax && ca.maxLevelBuffId.id > 0)
            AddNext(ca.maxLevelBuffId.id, target);
    }

    /// <summary>Announces a new level, and changes the holder's attributes to it.</summary>
    private void OnLevelChangeAtt(int lastLevel)
    {
        if (Level == lastLevel)
            return;
        eventManager.Broadcast(Enum_Event.BuffLevelChange, this, Level - lastLevel);
        // A listener may have changed the level again, and with it the attributes.
        if (ca.attributeChangeList.Count == 0 || _heldLevel < 0 || _heldLevel == Level)
            return;
        (lastLevel, _heldLevel) = (_heldLevel, Level);
        if (IsSameRow)
            AddAttribute(ca.attributeChangeList[0], _skillRateValues[0], Level - lastLevel);
        else
            ExchangeRows(Level, lastLevel);
        foreach (BuffEffectAmendment follower in Others("BuffFixer"))
            if (follower.ca.targetBuffId.id == ca.id)
                follower.AmendmetAttribute(Level);
    }

    // Only the rows of the present level count.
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
        target!.property.AddAttributeBase(amountSN, row.attributeType, row.numberType, times);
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

    // The skills of the buff's owner may have parameters of their own for it.
    private void SetSelectSkillRate()
    {
        if ((owner as Player ?? (owner as Summon)?.owner as Player) is not { } player)
            return;
        var baseSN = ParamOr(ca.baseRateTag, ca.baseValue_SN);
        for (var index = 0; index < _skillRateValues.Count; index++)
            if (GetSkillRateSN(ca.attributeChangeList[index], player) is not 0 and var rateSN)
                _skillRateValues[index] = SafeMath.Multiplication(baseSN, rateSN);
    }

    private static long GetSkillRateSN(BuffDotAttributeChangeFVO row, Player player)
    {
        if (row.skillSelect == "Default" || row.rateTag == "")
            return 0;
        var place = row.skillSelect switch { "Skill2" => 1, "Skill3" => 2, _ => 0 };
        if (place >= player.ca.skillList.Count)
            return SafeMath.safeNumberTime;
        return player.property.GetSkillParam(-1, row.rateTag) + player.property.GetSkillParam(player.ca.skillList[place].skillId.id, row.rateTag);
    }

    // Values that came with levels are removed with them.
    private void DispelValue(int level)
    {
        if (ca.overlayType != "AddSource")
            return;
        foreach (var row in ca.sourceList)
            snapshot!.AddAttributeBase(-(snapshot.GetValueSN(row.sourceType, false) / Level) * level, row.sourceType, "Number");
    }
}
