using System.Globalization;
using System.Text.RegularExpressions;

/// <summary>Calculates a formula and stores the result for later buffs of the action.</summary>
public class BuffCalculateCustormValue(BuffCalculateCustormValueCA ca) : BuffBase(ca)
{
    public new BuffCalculateCustormValueCA ca => (BuffCalculateCustormValueCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        snapshot!.SetAttributeBase(CalculateSN(target), ca.tag, "Number", true);
        OnEnd();
        return 0;
    }

    // Values are inserted into the formula as text, so negative ones need brackets.
    private long CalculateSN(IBuffSystem holder)
    {
        var text = ca.Pattern;
        foreach (var name in ca.Names)
        {
            var valueSN = ValueOf(name, holder);
            var digits = valueSN.ToString(CultureInfo.InvariantCulture);
            text = text.Replace(name, valueSN < 0 ? $"({digits})" : digits);
        }
        try
        {
            return new ComputeExpression().AddNode(text).GetValueSN();
        }
        catch (Exception failure) when (failure is InvalidOperationException or ArgumentException)
        {
            return SafeMath.safeNumberTime;
        }
    }

    private long ValueOf(string name, IBuffSystem holder)
    {
        if (name.Length <= ca.targetPrefix.Length || !name.StartsWith(ca.targetPrefix, StringComparison.Ordinal))
            return snapshot!.GetValueSN(name, ca.IsCustom(name));
        var rest = name[ca.targetPrefix.Length..];
        return ca.IsCustom(name) || ca.IsCustom(rest)
            ? holder.property.GetSkillParam(-1, rest)
            : Formula.GetValueSNBySource("Target" + rest, SafeMath.safeNumberTime, snapshot!, false, holder, owner);
    }
}

/// <summary>The record of a formula. Its names refer to the action's values, or with the prefix to those of the holder.</summary>
public partial class BuffCalculateCustormValueCA : BuffBaseCA
{
    [Property("记录标签")] public string tag = "";
    [Property("公式|+-SafeNum,*/Int")] public string formulaStr = "";
    [Property("目标属性前缀")] public string targetPrefix = "tar";

    /// <summary>The names of stored values.</summary>
    [Property("自定义数据列表", Columns = "customTag")] public List<BuffCalculateCustormValueFVO> customDataList = [];

    /// <summary>The formula with its numbers converted to fixed point.</summary>
    internal string Pattern { get; private set; } = "";

    /// <summary>The names in the formula. Longer ones come first, since they may contain others.</summary>
    internal string[] Names { get; private set; } = [];

    public override void Init()
    {
        base.Init();
        Pattern = Numbers().Replace(formulaStr, static match => Exact(match.Value));
        Names = [.. Letters().Matches(formulaStr).Select(static match => match.Value).Distinct().OrderByDescending(static name => name.Length)];
    }

    internal bool IsCustom(string name)
    {
        foreach (var row in customDataList)
            if (row.customTag == name)
                return true;
        return false;
    }

    private static string Exact(string number) =>
        (float.TryParse(number, CultureInfo.InvariantCulture, out var value) ? SafeMath.FloatToSafeNumber(value) : 0).ToString(CultureInfo.InvariantCulture);

    [GeneratedRegex(@"[0-9]+\.[0-9]*|[0-9]+")]
    private static partial Regex Numbers();

    [GeneratedRegex("[a-zA-Z]+")]
    private static partial Regex Letters();
}

/// <summary>The name of a stored value.</summary>
public class BuffCalculateCustormValueFVO
{
    [Property("自定义数据标签")] public string customTag = "";
}
