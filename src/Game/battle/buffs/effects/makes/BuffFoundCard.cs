/// <summary>Offers the player a choice of new cards.</summary>
public class BuffFoundCard(BuffFoundCardCA ca) : BuffBase(ca)
{
    public new BuffFoundCardCA ca => (BuffFoundCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var battle = Partner.Manager<BattleControlManager>();
        if (battle.currentPlayerTeamData?.cardSystem is not { } cards)
            return 0;
        cards.cardFoundList.Clear();
        battle.curCardFountLimit.Clear();
        var factory = Partner.Factory<CardFactory>();
        foreach (var row in ca.skillList)
        {
            if (row.skillId.GetCA<SkillActiveCA>() is not { } skill || row.num > 0 && battle.GetFoundCardNum(skill.cardID.id, ca.id) >= row.num
                || factory.ProduceCard(skill, owner) is not { } card)
                continue;
            if (row.num > 0)
                battle.curCardFountLimit[skill.cardID.id] = row.num;
            var held = factory.ProduceCardProperty(card);
            cards.cardFoundList.AddLast(held, held.RecycleHook);
        }
        if (cards.cardFoundList.count > 0)
            (battle.isOpenCardFoundPanel, battle.foundCardPanelCardNum, battle.curFoundCardBuffId) = (true, cards.cardFoundList.count, ca.id);
        return 0;
    }
}

/// <summary>The record of a choice of new cards.</summary>
public class BuffFoundCardCA : BuffBaseCA
{
    [ByFactory] public List<UnitCardFVO> skillList = [];
}
