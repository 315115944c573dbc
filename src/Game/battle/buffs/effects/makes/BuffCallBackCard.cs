/// <summary>Brings back a card that could be used only once.</summary>
public class BuffCallBackCard(BuffCallBackCardCA ca) : BuffBase(ca)
{
    public new BuffCallBackCardCA ca => (BuffCallBackCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards || !cards.IsHandCardNotFull(false))
            return 0;
        var stored = cards.GetStorageCard(Enum_Cards.CardType.UseOnce, ca.tagList, ca.tagType);
        var factory = Partner.Factory<CardFactory>();
        if (stored.cardId < 1 || Partner.Factory<SkillFactory>().GetCA<SkillActiveCA>(stored.skillId) is not { } skill
            || factory.ProduceCard(skill, Partner.Manager<BattleControlManager>().GetRoleByIndex(stored.ownerIndex, stored.teamNO)) is not { } card)
            return 0;
        var held = factory.ProduceCardProperty(card);
        held.property.SetAttributeBase(SafeMath.IntToSafeNumber(stored.skillLv), "SkillLv", "Number");
        cards.InHandStart();
        cards.DealNewCard(held, Enum_Cards.CardPositionType.Hand, true);
        cards.InHandOver();
        return 0;
    }
}

/// <summary>The record of a card that is brought back.</summary>
public class BuffCallBackCardCA : BuffBaseCA
{
    /// <summary>Kept for the data; only cards for one use are remembered.</summary>
    [Obsolete, Choice<Enum_Cards.CardType>("卡牌类型")] public string type = nameof(Enum_Cards.CardType.Normal);

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
}
