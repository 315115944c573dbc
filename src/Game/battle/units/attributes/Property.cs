/// <summary>The attributes of a unit, a side or a card, by name.</summary>
public partial class Property
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    /// <summary>In the order of their registration.</summary>
    public Dictionary<string, PropertyUnit> propertyDic = [];

    /// <summary>The attributes that actions and buffs copy; updated once per frame.</summary>
    public Snapshot snapshot;

    /// <summary>The buff whose value is shown as the bar of a unit that can be staggered.</summary>
    public BuffSustainWithValue? energyBuff;

    private bool _isChanged;

    public Property()
    {
        snapshot = Snapshots.NewSnapshot();
    }

    /// <summary>Registers an attribute, or resets the one of that name.</summary>
    public void AddType(string type)
    {
        if (propertyDic.TryGetValue(type, out var unit))
            unit.Reuse();
        else
            propertyDic.Add(type, unit = Snapshots.NewValue(type));
        unit.type = type;
    }

    public void AddTypes(IReadOnlyCollection<string> types)
    {
        propertyDic.EnsureCapacity(types.Count);
        foreach (var type in types)
            AddType(type);
    }

    /// <summary>Resets the values and keeps the names.</summary>
    public void InitParams()
    {
        foreach (var (type, unit) in propertyDic)
        {
            unit.Reuse();
            if (CheckIsMultiplier(type))
                unit.SetValue(SafeMath.safeNumberTime, "Number");
        }
        SetSkillLv(1, 1, 1);
        ClearAllSkillParam();
        snapshot.target = null;
    }

    /// <summary>Sets one part of an attribute. Only base attributes store percentages separately.</summary>
    public void SetAttributeBase(long valueSN, string type, string numberType)
    {
        if (!propertyDic.TryGetValue(type, out var unit))
            return;
        if (!Enum_Unit.IsBaseAttribute(type) && numberType != "Multiplier")
            numberType = "Number";
        _isChanged |= unit.SetValue(valueSN, numberType);
    }

    public void AddAttributeBase(long valueSN, string type, string numberType) => AddAttributeTimes(valueSN, type, numberType, 1);

    /// <summary>
    /// Adds a number to an attribute the given number of times, or removes it for a negative count; multipliers are multiplied instead. When the
    /// maximum of the hit points changes, their share is kept.
    /// </summary>
    public void AddAttributeTimes(long valueSN, string type, string numberType, int times)
    {
        if (!propertyDic.TryGetValue(type, out var unit))
            return;
        if (type != "HpMax")
        {
            Add(unit, valueSN, type, numberType, times);
            return;
        }
        var shareSN = GetHpPercentSN();
        Add(unit, valueSN, type, numberType, times);
        if (_isChanged)
            SetAttributeBase(SafeMath.Multiplication(unit.GetValueSN(), shareSN), "CurrentHp", "Number");
    }

    public long GetValueSN(string type) => propertyDic.TryGetValue(type, out var unit) ? unit.GetValueSN() : 0;

    public bool ContainValueType(string type) => propertyDic.ContainsKey(type);

    /// <summary>The remaining share of hit points; 0 for less than one point.</summary>
    public long GetHpPercentSN()
    {
        var hpSN = GetValueSN("CurrentHp");
        return hpSN < SafeMath.safeNumberTime ? 0 : SafeMath.Division(hpSN, GetValueSN("HpMax"));
    }

    public long GetLoseHP() => GetValueSN("HpMax") - GetValueSN("CurrentHp");

    public long GetEnergyPercentSN() => SafeMath.Division(GetValueSN("Energy"), EnergyMaxSN);

    public long GetSteakBarPercentSN() => energyBuff?.GetSEValuePercentSN() ?? 0;

    /// <summary>Scales a new unit's attributes to its level.</summary>
    public void SetPowerRate(long atkRateSN, long defRateSN, long hpRateSN, UnitCA ca)
    {
        if (Scale("HpMax", hpRateSN))
            SetAttributeBase(GetValueSN("HpMax"), "CurrentHp", "Number");
        Scale("Def", defRateSN);
        Scale("Atk", atkRateSN);
    }

    public void Clone(Property other)
    {
        if (!HasNamesOf(other))
        {
            RecycleUnits();
            AddTypes(other.propertyDic.Keys);
        }
        foreach (var (type, from) in other.propertyDic)
            propertyDic[type].Clone(from);
        (_skill1Lv, _skill2Lv, _skill3Lv) = (other._skill1Lv, other._skill2Lv, other._skill3Lv);
    }

    /// <summary>Updates the snapshot.</summary>
    public void handleSnapshot()
    {
        snapshot.SetParams(propertyDic, _isChanged);
        _isChanged = false;
    }

    public void Destroy()
    {
        energyBuff = null;
        snapshot.Recycle();
        RecycleUnits();
        ClearAllSkillParam();
    }

    private void Add(PropertyUnit unit, long valueSN, string type, string numberType, int times)
    {
        var isMultiplier = CheckIsMultiplier(type);
        if (numberType != "Multiplier" && !Enum_Unit.IsBaseAttribute(type))
            numberType = "Number";
        if (isMultiplier || numberType == "Multiplier")
            _isChanged |= unit.Multiply(valueSN, numberType, times);
        else
            _isChanged |= unit.AddValue(valueSN * times, numberType);
    }

    private bool Scale(string type, long rateSN)
    {
        if (rateSN == SafeMath.safeNumberTime)
            return false;
        SetAttributeBase(SafeMath.Multiplication(GetValueSN(type), rateSN), type, "Number");
        return true;
    }

    // Always true for cards, whose value objects can then be reused.
    private bool HasNamesOf(Property other)
    {
        if (propertyDic.Count != other.propertyDic.Count)
            return false;
        foreach (var type in other.propertyDic.Keys)
            if (!propertyDic.ContainsKey(type))
                return false;
        return true;
    }

    private void RecycleUnits()
    {
        foreach (var unit in propertyDic.Values)
            unit.Recycle();
        propertyDic.Clear();
    }
}
