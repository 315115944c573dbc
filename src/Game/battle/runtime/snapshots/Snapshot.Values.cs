public partial class Snapshot
{
    public long GetValueSN(string type, bool isCustomData)
    {
        if (type == "TargetNum")
            return SafeMath.IntToSafeNumber(targetList.Count);
        if (IsOwn(type, isCustomData))
            return propertyDic.TryGetValue(type, out var value) ? value.GetValueSN() : 0;
        return _actionData?.GetValueSN(type, isCustomData) ?? 0;
    }

    /// <summary>The skill's parameter of that name; -1 without a name.</summary>
    public long GetSkillParamSN(string? tag) => string.IsNullOrEmpty(tag) ? -1 : GetValueSN(tag, true);

    /// <summary>Adds to a value, or multiplies it if it is a multiplier.</summary>
    public void AddAttributeBase(long numSN, string type, string numType, bool isCustomData = false)
    {
        SetNumType(type, ref numType);
        if (!IsOwn(type, isCustomData))
            _actionData?.AddValueSN(numSN, type, numType, isCustomData);
        else if (Own(type) is not { } value)
            return;
        else if (!Property.CheckIsMultiplier(type))
            value.AddValue(numSN, numType);
        else if (numSN != 10000)
            value.SetValue(SafeMath.Multiplication(numSN, value.GetValueSN()), numType);
    }

    public void SetAttributeBase(long numSN, string type, string numType, bool isCustomData = false)
    {
        SetNumType(type, ref numType);
        if (!IsOwn(type, isCustomData))
            _actionData?.SetValueSN(numSN, type, numType, isCustomData);
        else if (Own(type) is { } value)
            value.SetValue(numSN, numType);
    }

    private static bool IsOwn(string type, bool isCustomData) => !isCustomData && Enum_Buff.CheckIsInSnapshot(type);

    // Only base attributes have percentages.
    private static void SetNumType(string type, ref string numType)
    {
        if (numType is "Percent" or "PercentDown" && !Enum_Unit.IsBaseAttribute(type))
            numType = "Number";
    }
}
