/// <summary>The records of skills, and the texts that describe them.</summary>
public class SkillFactory : FactoryBase
{
    /// <summary>What a skill does, with its parameters filled in.</summary>
    public string GetSkillDes(int skillId, Dictionary<string, long>? paramDic)
    {
        var ca = GetCA<SkillBaseCA>(skillId)!;
        return StringTool.Repleace(ca.description, [.. ca.desParamList.Select(row => SN_ToString(paramDic?.GetValueOrDefault(row.param) ?? 0, row.isPercent))]);
    }

    private static string SN_ToString(long param_SN, bool isPercent) => $"{(isPercent ? param_SN / 100.0 : param_SN / 10000.0):0.##}{(isPercent ? "%" : "")}";
}
