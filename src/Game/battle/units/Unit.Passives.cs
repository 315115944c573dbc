public partial class Unit
{
    /// <summary>Adds the record's passive skills.</summary>
    public void AddPassiveSkill()
    {
        foreach (var row in ca.passiveSkillList)
            if (Skills.GetCA<SkillBaseCA>(row.skillId.id) is SkillPassiveCA skill)
                AddPassiveSkill(skill, 1, "", 0);
    }

    /// <summary>Adds a passive skill. With a tag, the given value replaces the skill's parameter of that name.</summary>
    public BuffBase? AddPassiveSkill(SkillPassiveCA skillCA, int skillLv, string tag, long valueSN)
    {
        property.handleSnapshot();
        if (skillCA.buffId.id < 1)
            return null;
        property.AddSkillParamSN(skillCA, skillLv);
        var snapshot = CopySnapshot(hasParameters: true);
        AddParameters(snapshot.actionData!, skillCA, tag, valueSN);
        snapshot.actionData!.SetBuffExchange(this);
        var buff = Buffs.Produce(skillCA.buffId.id, this, snapshot, null, this, GetUnitOffsetPosition(), true, skillCA.id, sid);
        if (buff is not null)
        {
            buff.snapshot!.SetSkillRateSN(skillCA, skillLv);
            AddBuff(buff);
        }
        snapshot.Recycle();
        teamData?.AddPassiveSkillCA(skillCA, this);
        return buff;
    }

    private static void AddParameters(ActionData data, SkillPassiveCA skillCA, string tag, long valueSN)
    {
        if (skillCA.skillParamList.Count > 0)
            foreach (var name in SkillParamFVO.Tags)
                if (name != tag && skillCA.skillParamList[0][name] is > 0 and var rateSN)
                    data.AddValueSN(rateSN, name, "Number", true);
        if (tag != "")
            data.AddValueSN(valueSN, tag, "Number", true);
    }
}
