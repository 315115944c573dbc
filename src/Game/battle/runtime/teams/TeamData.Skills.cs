public partial class TeamData
{
    private const int LeaderSkill = 2;

    /// <summary>Gives the crew its passive skills, and the side the cards for all other skills.</summary>
    public void InitUnitSkill()
    {
        for (var index = 0; index < _roleList.Count; index++)
        {
            var role = _roleList[index];
            AddPassiveSkills(role, role.ca.noUpgradeSkillList.Count, skill => role.ca.noUpgradeSkillList[skill].skillId.id);
            var cardSkills = Math.Min(role.ca.skillList.Count, LeaderSkill);
            AddPassiveSkills(role, cardSkills, skill => role.ca.skillList[skill].skillId.id);
            for (var skill = 0; skill < cardSkills; skill++)
                AddCards(role, skill);
            if (role.ca.skillList.Count > LeaderSkill)
                AddLeaderCard(role, index == 0);
            role.HandleTalentParamChange();
        }
        cardSystem.ShuffleCards(true);
    }

    private void AddPassiveSkills(Player role, int count, Func<int, int> idOf)
    {
        for (var skill = 0; skill < count; skill++)
            if (idOf(skill) is > 0 and var id && Skills.GetCA(id, false) is SkillPassiveCA passive)
                role.AddPassiveSkill(passive, role.property.GetSkillLv(skill + 1), "", 0);
    }

    private void AddCards(Player role, int skill)
    {
        var row = role.ca.skillList[skill];
        var level = role.property.GetSkillLv(skill + 1);
        var number = skill == 0 ? role.card1Num : role.card2Num;
        var id = role.cardSkillChangeDic.GetValueOrDefault(row.skillId.id, row.skillId.id);
        cardSystem.AddCardToLibrary(id, level, role, (number == -1 ? row.num : number) + CardCountOffset(role, skill), true);
        if (row.skillId.id > 0 && Skills.GetCA(row.skillId.id, false) is SkillBaseCA ca)
            role.property.AddSkillParamSN(ca, level);
    }

    // The first character's card becomes the leader's card; those of the others are put on top of the deck.
    private void AddLeaderCard(Player role, bool isLeader)
    {
        var row = role.ca.skillList[LeaderSkill];
        var id = role.cardSkillChangeDic.GetValueOrDefault(row.skillId.id, row.skillId.id);
        if (id < 1 || Skills.GetCA(id, false) is not SkillActiveCA ca)
            return;
        var level = role.property.GetSkillLv(LeaderSkill + 1);
        role.property.AddSkillParamSN(ca, level);
        if (ca.cardID.id < 1 || Cards.Produce(ca.cardID.id) is not Card card)
            return;
        card.skillCA = ca;
        card.SetOwner(role);
        card.isLeaderCard = true;
        var held = Cards.ProduceCardProperty(card);
        held.property.SetAttributeBase(SafeMath.IntToSafeNumber(level), "SkillLv", "Number");
        if (isLeader)
        {
            cardSystem.SetLeaderCard(held);
            cardSystem.SetLeaderCardCondition(ca);
        }
        else
            cardSystem.AddCardToLibrary(held, false);
    }

    private static int CardCountOffset(Player role, int skill)
    {
        var sum = 0;
        foreach (CardBuffChangeNum buff in role.buffSystem.All("ExchangeCardNum"))
            sum += skill == 0 ? buff.skill1NumOffset : buff.skill2NumOffset;
        return sum;
    }
}
