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
    public void AddAttributeBase(long valueSN, string type, string numberType, bool isCustomData = false)
    {
        RestrictNumberType(type, ref numberType);
        if (!IsOwn(type, isCustomData))
            _actionData?.AddValueSN(valueSN, type, numberType, isCustomData);
        else if (Own(type) is not { } value)
            return;
        else if (!Property.CheckIsMultiplier(type))
            value.AddValue(valueSN, numberType);
        else if (valueSN != 10000)
            value.SetValue(SafeMath.Multiplication(valueSN, value.GetValueSN()), numberType);
    }

    public void SetAttributeBase(long valueSN, string type, string numberType, bool isCustomData = false)
    {
        RestrictNumberType(type, ref numberType);
        if (!IsOwn(type, isCustomData))
            _actionData?.SetValueSN(valueSN, type, numberType, isCustomData);
        else if (Own(type) is { } value)
            value.SetValue(valueSN, numberType);
    }

    private static bool IsOwn(string type, bool isCustomData) => !isCustomData && Enum_Buff.CheckIsInSnapshot(type);

    // Only base attributes have percentages.
    private static void RestrictNumberType(string type, ref string numberType)
    {
        if (numberType is "Percent" or "PercentDown" && !Enum_Unit.IsBaseAttribute(type))
            numberType = "Number";
    }
}
