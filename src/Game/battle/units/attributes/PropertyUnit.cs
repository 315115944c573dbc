/// <summary>One attribute: its flat, percentage and multiplier parts, and the resulting value.</summary>
public class PropertyUnit : Product
{
    private string _type = "";
    private bool _isChanged;

    // The number of factors of 0. They are counted, since no other factor can undo them.
    private int _silencers;
    private long _value_SN;

    // Cached, since looking up the bounds by name is slow, and values are reset often.
    private long _lowestSN = long.MinValue;
    private long _highestSN = long.MaxValue;

    public PropertyUnit(PropertyUnitCA ca) : base(ca) { }

    /// <summary>The attribute's name; setting it also sets the default bounds of the value.</summary>
    public string type
    {
        get => _type;
        set
        {
            _type = value;
            (_lowestSN, _highestSN) = (Property.GetDefaultMinValueSN(value), Property.GetDefaultMaxValueSN(value));
            ResetBounds();
        }
    }

    public long baseNumber_SN { get; set; }

    public long basePercent_SN { get; set; }

    public long basePercentDown_SN { get; set; }

    public long baseMultiplier_SN { get; set; } = SafeMath.safeNumberTime;

    public long minValue_SN { get; set; }

    public long maxValue_SN { get; set; }

    public override void InitParams()
    {
        base.InitParams();
        baseNumber_SN = basePercent_SN = basePercentDown_SN = _value_SN = 0;
        baseMultiplier_SN = SafeMath.safeNumberTime;
        _isChanged = false;
        _silencers = 0;
        ResetBounds();
    }

    /// <summary>Sets one part; returns whether the value has to be recalculated.</summary>
    public bool SetValue(long valueSN, string numberType)
    {
        switch (numberType)
        {
            case "Number" when baseNumber_SN != valueSN:
                baseNumber_SN = valueSN;
                return _isChanged = true;
            case "Percent" when basePercent_SN != valueSN:
                basePercent_SN = valueSN;
                return _isChanged = true;
            case "PercentDown" when basePercentDown_SN != valueSN:
                basePercentDown_SN = valueSN;
                return _isChanged = true;
            case "Multiplier" when baseMultiplier_SN != valueSN:
                baseMultiplier_SN = valueSN;
                return _isChanged = true;
            default:
                return _isChanged;
        }
    }

    /// <summary>Adds to one part, or multiplies it; returns whether the value has to be recalculated.</summary>
    public bool AddValue(long valueSN, string numberType) => numberType switch
    {
        "Number" => SetValue(baseNumber_SN + valueSN, numberType),
        "Percent" => SetValue(basePercent_SN + valueSN, numberType),
        "PercentDown" => SetValue(basePercentDown_SN + valueSN, numberType),
        "Multiplier" => Multiply(valueSN, numberType, 1),
        _ => _isChanged,
    };

    /// <summary>Multiplies one part the given number of times, or by the reciprocal for a negative one. Returns whether to recalculate the value.</summary>
    public bool Multiply(long valueSN, string numberType, int times)
    {
        if (valueSN == SafeMath.safeNumberTime || times == 0)
            return _isChanged;
        // The reciprocal is truncated, so a factor of 1.5 that is removed again leaves 0.9999.
        var factorSN = times > 0 ? valueSN : SafeMath.Division(SafeMath.safeNumberTime, valueSN);
        // 0 has no reciprocal.
        if (valueSN == 0)
            _silencers += times;
        else
            for (var time = Math.Abs(times); time > 0; time--)
                SetValue(SafeMath.Multiplication(numberType == "Multiplier" ? baseMultiplier_SN : baseNumber_SN, factorSN), numberType);
        return _isChanged = true;
    }

    public long GetValueSN()
    {
        if (_isChanged)
        {
            _value_SN = CountValueSN();
            _isChanged = false;
        }
        return _value_SN;
    }

    public void Clone(PropertyUnit other)
    {
        _value_SN = other.GetValueSN();
        _isChanged = false;
        _silencers = other._silencers;
        baseNumber_SN = other.baseNumber_SN;
        basePercent_SN = other.basePercent_SN;
        basePercentDown_SN = other.basePercentDown_SN;
        baseMultiplier_SN = other.baseMultiplier_SN;
        _type = other._type;
        (_lowestSN, _highestSN) = (other._lowestSN, other._highestSN);
        minValue_SN = other.minValue_SN;
        maxValue_SN = other.maxValue_SN;
    }

    // Each product is truncated, so their order matters. The upper bound wins if the lower one is above it.
    private long CountValueSN()
    {
        var value = SafeMath.Multiplication(baseNumber_SN, SafeMath.safeNumberTime + basePercent_SN);
        value = SafeMath.Multiplication(value, Math.Max(0, SafeMath.safeNumberTime - basePercentDown_SN));
        value = _silencers > 0 ? 0 : SafeMath.Multiplication(value, baseMultiplier_SN);
        return Math.Min(Math.Max(value, minValue_SN), maxValue_SN);
    }

    private void ResetBounds() => (minValue_SN, maxValue_SN) = (_lowestSN, _highestSN);
}

/// <summary>The record that all attributes share; it has no properties.</summary>
public class PropertyUnitCA : CABase;
