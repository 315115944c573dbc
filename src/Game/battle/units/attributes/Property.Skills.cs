public partial class Property
{
    // By skill, then by tag; the key -1 is for all skills.
    private readonly Dictionary<int, Dictionary<string, long>> _skillParameters = [];
    private readonly HashSet<int> _loadedSkills = [];
    private int _skill1Lv = 1;
    private int _skill2Lv = 1;
    private int _skill3Lv = 1;

    public void SetSkillLv(int skill1Lv, int skill2Lv, int skill3Lv) => (_skill1Lv, _skill2Lv, _skill3Lv) = (skill1Lv, skill2Lv, skill3Lv);

    public int GetSkillLv(int skillIndex) => skillIndex switch
    {
        1 => _skill1Lv,
        2 => _skill2Lv,
        3 => _skill3Lv,
        _ => 1,
    };

    public void SetSkillParamSN(int skillId, string tag, long valueSN) => _skillParameters.GetNewIfNo(skillId)[tag] = valueSN;

    public void AddSkillParamSN(int skillId, string tag, long valueSN)
    {
        var parameters = _skillParameters.GetNewIfNo(skillId);
        parameters[tag] = parameters.GetValueOrDefault(tag) + valueSN;
    }

    /// <summary>Sets the parameters that a skill has at a level. Only the first call for a skill counts.</summary>
    public void SetSkillParamSN(SkillBaseCA ca, int skillLv)
    {
        if (Load(ca, skillLv) is not { } row)
            return;
        foreach (var tag in SkillParamFVO.Tags)
            if (row[tag] > 0)
                SetSkillParamSN(ca.id, tag, row[tag]);
    }

    /// <summary>Adds the parameters that a skill has at a level. Only the first call for a skill counts.</summary>
    public void AddSkillParamSN(SkillBaseCA ca, int skillLv)
    {
        if (Load(ca, skillLv) is not { } row)
            return;
        foreach (var tag in SkillParamFVO.Tags)
            if (row[tag] > 0)
                AddSkillParamSN(ca.id, tag, row[tag]);
    }

    /// <summary>The parameters of a skill, or null. They are loaded for level 1 if necessary.</summary>
    public Dictionary<string, long>? GetSkillParam(int skillId)
    {
        if (skillId > 0 && !_loadedSkills.Contains(skillId))
            AddSkillParamSN(Partner.Factory<SkillFactory>().GetCA<SkillBaseCA>(skillId)!, 1);
        return _skillParameters.GetValueOrDefault(skillId);
    }

    public long GetSkillParam(int skillId, string tag) => GetSkillParam(skillId)?.GetValueOrDefault(tag) ?? 0;

    public void ClearAllSkillParam()
    {
        _loadedSkills.Clear();
        _skillParameters.Clear();
    }

    private SkillParamFVO? Load(SkillBaseCA ca, int skillLv)
    {
        if (!_loadedSkills.Add(ca.id) || skillLv > ca.skillParamList.Count)
            return null;
        return ca.skillParamList[skillLv - 1];
    }
}
