public partial class Player
{
    private static readonly string[] CopiedAttributes =
    [
        .. Enum.GetValues<Enum_Unit.AttributeType>()
            .Where(type => type is >= Enum_Unit.AttributeType.Def and <= Enum_Unit.AttributeType.SummonFinalDamageUp)
            .Select(type => type.ToString()),
        nameof(Enum_Unit.AttributeType.CostRestore),
    ];

    private List<BuffSustain> _tempPassiveSkill = null!;

    /// <summary>Sets up the character from its replay data: level, growth, talents, equipment.</summary>
    public void InitPlayer(Replay.UnitInfo unitInfo)
    {
        _tempPassiveSkill.Clear();
        lv = unitInfo.lv;
        var numbers = DataManager.Current.BaseAttributesOf(unitInfo);
        property.SetSkillLv(unitInfo.skill1Lv, unitInfo.skill2Lv, unitInfo.skill3Lv);
        property.SetAttributeBase(numbers.GetValueSN("HpMax"), "HpMax", "Number");
        property.SetAttributeBase(numbers.GetValueSN("HpMax"), "CurrentHp", "Number");
        foreach (var attribute in CopiedAttributes)
            property.SetAttributeBase(numbers.GetValueSN(attribute), attribute, "Number");
        AddTagGrowth(lv);
        AddBreakthroughs(unitInfo.awakeLv);
        AddTalents(unitInfo.velocrestLv);
        AddEquipment(new UnitEquipment(unitInfo));
        RefreshPassiveSkills();
        (card1Num, card2Num, card3Num) = (unitInfo.card1Num, unitInfo.card2Num, unitInfo.card3Num);
    }

    /// <summary>Adds the parameters that grow with the level. A short list also limits the index for the following lists.</summary>
    public void AddTagGrowth(int level)
    {
        var step = Math.Max(level, 1);
        foreach (var row in ca.growthTagList)
        {
            if (row.growthTagId.GetCA<GrowthTagCA>() is not { growthTagList.Count: > 0 } growth)
                continue;
            step = Math.Min(step, growth.growthTagList.Count - 1);
            property.AddSkillParamSN(-1, growth.tag, growth.growthTagList[step].numSN);
        }
    }

    /// <summary>Adds a skill of a piece of equipment; its random value is stored under the skill's tag.</summary>
    public void AddEquipmentSkill(SkillPassiveCA? skillCA, long valueSN)
    {
        if (skillCA is SkillRandomAttributeCA { isBaseAttr: false } rolled)
            AddPassiveSkill(rolled, 1, rolled.tagName, valueSN);
        else if (skillCA is not null)
            AddPassiveSkill(skillCA, 1, "", 0);
    }

    private void AddBreakthroughs(int awakeLv)
    {
        for (var index = 0; index < ca.breakthroughList.Count && index <= awakeLv; index++)
        {
            var record = ca.breakthroughList[index].breakthroughId.GetCA<BreakthroughCA>()!;
            foreach (var row in record.skillList)
                AddGrownSkill(row.skillId);
            TakeChanges(record.skillChangeList, record.skillParamOffsetList);
        }
    }

    private void AddTalents(int velocrestLv)
    {
        for (var index = 0; index < ca.talentList.Count && index < velocrestLv; index++)
        {
            var record = ca.talentList[index].talentId.GetCA<TalentCA>()!;
            foreach (var row in record.skillList)
                AddGrownSkill(row.skillId);
            TakeChanges(record.skillChangeList, record.skillParamOffsetList);
        }
    }

    private void AddGrownSkill(FactoryOrder skill)
    {
        if (skill.id > 0 && AddPassiveSkill((SkillPassiveCA)skill.GetCA()!, 1, "", 0) is BuffSustain buff)
            _tempPassiveSkill.Add(buff);
    }

    private void TakeChanges(List<TalentSkillChangeFVO> skills, List<TalentParamChangeFVO> parameters)
    {
        foreach (var row in skills)
            cardSkillChangeDic[row.oldSkillId.id] = row.newSkillId.id;
        skillParamsChangeList.AddRange(parameters);
    }

    private void AddEquipment(UnitEquipment equipment)
    {
        foreach (var piece in equipment.Worn)
            foreach (var (id, valueSN) in piece.Skills)
                if (id > 0)
                    AddEquipmentSkill(Skills.GetCA<SkillBaseCA>(id) as SkillPassiveCA, valueSN);
        foreach (var skill in equipment.SetSkills)
            AddEquipmentSkill(skill, 0);
    }

    // The first skills were added before the parameters of the later ones were known.
    private void RefreshPassiveSkills()
    {
        foreach (var buff in _tempPassiveSkill)
        {
            if (buff.IsEnd || buff.isRecycled || buff.snapshot is not { actionData: { } data } snapshot)
                continue;
            data.SetSkillParamSN(property.GetSkillParam(-1));
            data.SetSkillParamSN(property.GetSkillParam(snapshot.skillId));
            buff.CountSkillParam();
        }
    }
}
