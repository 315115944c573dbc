namespace R;

public partial class DataManager
{
    private const string NoCards = "{\n\"cards\":[\n\n]\n}";

    // What the breakthroughs and talents of the last character have changed.
    private readonly Dictionary<int, int> _changedSkills = [];
    private readonly List<TalentParamChangeFVO> _changedParameters = [];

    /// <summary>The texts of a character's three cards, as JSON.</summary>
    public string GetUnitCard(int unitId, int awakeLv, int velocrestLv)
    {
        var units = Partner.Factory<UnitFactory>();
        if (!units.HasRecord(unitId) || units.GetCA(unitId, false) is not PlayerCA ca)
            return NoCards;
        _changedSkills.Clear();
        _changedParameters.Clear();
        for (var index = 0; index <= awakeLv && index < ca.breakthroughList.Count; index++)
            if (ca.breakthroughList[index].breakthroughId.GetCA<BreakthroughCA>() is { } record)
                TakeChanges(record.skillChangeList, record.skillParamOffsetList);
        for (var index = 0; index < velocrestLv && index < ca.talentList.Count; index++)
            if (ca.talentList[index].talentId.GetCA<TalentCA>() is { } record)
                TakeChanges(record.skillChangeList, record.skillParamOffsetList);
        return $"{{\n\"cards\":[\n{string.Join(",\n", ca.skillList.Take(3).Select(row => GetCardDes(row.skillId.id)))}\n]\n}}";
    }

    /// <summary>The text of one card, as JSON, with the changes of the character that was asked about last.</summary>
    public string GetCardDes(int cardId)
    {
        var id = _changedSkills.GetValueOrDefault(cardId, cardId);
        var text = Partner.Factory<SkillFactory>().GetSkillDes(id, CountParameters(id));
        return $"{{\n\"id\":\"{id}\",\n\"des\":\"{StringTool.Escaped(text)}\",\n}}";
    }

    private void TakeChanges(List<TalentSkillChangeFVO> skills, List<TalentParamChangeFVO> parameters)
    {
        foreach (var row in skills)
            _changedSkills[row.oldSkillId.id] = row.newSkillId.id;
        _changedParameters.AddRange(parameters);
    }

    private Dictionary<string, long> CountParameters(int skillId)
    {
        var parameters = new Dictionary<string, long>();
        if (Partner.Factory<SkillFactory>().GetCA<SkillBaseCA>(skillId) is { skillParamList: [var first, ..] })
            foreach (var tag in SkillParamFVO.Tags)
                if (first[tag] is not 0 and var valueSN)
                    parameters[tag] = valueSN;
        foreach (var change in _changedParameters)
            if (_changedSkills.GetValueOrDefault(change.skillId.id, change.skillId.id) == skillId)
                parameters[change.tag] = parameters.GetValueOrDefault(change.tag) + change.value_SN;
        return parameters;
    }
}
