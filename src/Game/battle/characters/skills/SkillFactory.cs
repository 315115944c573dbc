using System.Globalization;
using System.Text;

/// <summary>The records of skills, and their descriptions.</summary>
public partial class SkillFactory : FactoryBase
{
    // Shared by all texts, since they are built one at a time.
    private readonly StringBuilder _detail = new(1000);
    private readonly StringBuilder _number = new(20);

    internal override bool IsForBattle => true;

    /// <summary>The description of a unit's skill, whose parameters are added to the skill's own.</summary>
    public string GetSkillDes(int skillId, Property property)
    {
        var ca = GetCA<SkillBaseCA>(skillId)!;
        return Describe(ca.description, ca, row => property.GetSkillParam(-1, row.param) + property.GetSkillParam(skillId, row.param));
    }

    /// <summary>The description of a skill with the given parameters.</summary>
    public string GetSkillDes(int skillId, Dictionary<string, long>? parameters)
    {
        var ca = GetCA<SkillBaseCA>(skillId)!;
        return Describe(ca.description, ca, row => parameters?.GetValueOrDefault(row.param) ?? 0);
    }

    /// <summary>The detailed description of a skill at a level.</summary>
    public string GetSkillDetailDes(int skillId, int skillLv)
    {
        var ca = GetCA<SkillBaseCA>(skillId)!;
        if (ca.skillParamList.Count < skillLv)
            return $"未配置{skillLv}级的技能系数";
        if (skillLv < 1 || ca.desParamList.Count == 0)
            return "";
        var parameters = ca.skillParamList[skillLv - 1];
        var lastSN = 0L;
        return Describe(ca.detailDescription, ca, row => lastSN = SkillParamFVO.Tags.Contains(row.param) ? parameters[row.param] : lastSN);
    }

    /// <summary>The description of the next level: its attributes if the skill has any, otherwise its text.</summary>
    public string GetSkillLvupDetail(int skillId, int skillLv) =>
        GetCA<SkillBaseCA>(skillId)!.attributeList.Count == 0 ? GetSkillDetailDes(skillId, skillLv) : GetSkillAttribute(skillId, skillLv);

    /// <summary>The attributes that a skill changes at a level. The list ends at the first unset value.</summary>
    public string GetSkillAttribute(int skillId, int skillLv)
    {
        var rows = GetCA<SkillBaseCA>(skillId)!.attributeList;
        if (rows.Count == 0 || skillLv < 1)
            return "";
        if (rows.Count < skillLv)
            return $"未配置{skillLv}级的属性";
        var row = rows[skillLv - 1];
        _detail.Clear();
        if (row.value_SN <= 0)
            return "";
        GetSkillAttributeSub(_detail, row.attributeType, row.numberType, row.value_SN);
        if (row.value2_SN <= 0)
            return _detail.ToString();
        GetSkillAttributeSub(_detail.Append('\n'), row.attributeType2, row.numberType2, row.value2_SN);
        if (row.value3_SN > 0)
            GetSkillAttributeSub(_detail.Append('\n'), row.attributeType3, row.numberType3, row.value3_SN);
        return _detail.ToString();
    }

    private string Describe(string text, SkillBaseCA ca, Func<SkillBaseFVO, long> valueOf)
    {
        var values = new string[ca.desParamList.Count];
        for (var index = 0; index < values.Length; index++)
            values[index] = SN_ToString(valueOf(ca.desParamList[index]), ca.desParamList[index].isPercent);
        return StringTool.Repleace(text, values);
    }

    // At most two decimals, without trailing zeros.
    private string SN_ToString(long valueSN, bool isPercent)
    {
        _number.Clear().Append(CultureInfo.InvariantCulture, $"{(isPercent ? valueSN * 100m : valueSN) / SafeMath.safeNumberTime:0.##}");
        return isPercent ? _number.Append('%').ToString() : _number.ToString();
    }

    private static void GetSkillAttributeSub(StringBuilder text, string attributeType, string numberType, long value_SN)
    {
        var (label, isPercent) = LabelOf(attributeType);
        text.Append(label);
        if (isPercent || numberType == "Percent")
            text.Append(value_SN / 100).Append('%');
        else if (numberType == "Number")
            text.Append(SafeMath.SafeNumberToInt(value_SN));
    }

    private static (string Label, bool IsPercent) LabelOf(string attributeType) => attributeType switch
    {
        "Atk" => ("攻击+", false),
        "Def" => ("防御+", false),
        "HpMax" => ("最大生命值+", false),
        "Accelerate" => ("急速+", false),
        "Cri" => ("暴击+", true),
        "CriDamage" => ("暴击伤害+", true),
        "Luck" => ("幸运值+", true),
        "BlockRate" => ("招架几率+", true),
        "Block" => ("招架值+", true),
        "SummonAtkUp" => ("召唤物攻击力+", true),
        "SummonFinalDamageUp" => ("召唤物最终伤害+", true),
        _ => ("", false),
    };
}
