/// <summary>Gives a buff to the unit that starts the card's action.</summary>
public class CardBuffSetStartAction(CardBuffSetStartActionCA ca) : BuffSustain(ca, "ActionStartBuff")
{
    public new CardBuffSetStartActionCA ca => (CardBuffSetStartActionCA)base.ca;
}

/// <summary>The record of a buff for the unit that starts a card's action.</summary>
public class CardBuffSetStartActionCA : BuffSustainCA
{
    [Reference<BuffFactory>("buff")] public FactoryOrder buffId = new();
}

/// <summary>Adds tags to a card, or removes them, for as long as the buff lasts.</summary>
public class CardBuffSetTag(CardBuffSetTagCA ca) : BuffSustain(ca)
{
    public new CardBuffSetTagCA ca => (CardBuffSetTagCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        SetTags(ca.isAdd);
        return 0;
    }

    protected override void Undo() => SetTags(!ca.isAdd);

    // Cards compare rows, not tags, so a tag that the card has is passed as the card's own row.
    private void SetTags(bool isAdd)
    {
        if (target is CardProperty { card: { } card })
            card.SetTagList(ca.tagList.ConvertAll(tag => card.TagList.Find(own => own.tagId.id == tag.tagId.id) ?? tag), isAdd);
    }
}

/// <summary>The record of tags for a card.</summary>
public class CardBuffSetTagCA : BuffSustainCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Property("添加")] public bool isAdd = true;
}

/// <summary>Moves a card to the top of the deck.</summary>
public class CardBuffTopById(CardBuffTopByIdCA ca) : BuffBase(ca)
{
    public new CardBuffTopByIdCA ca => (CardBuffTopByIdCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.cardId.id > 0)
            CardPick.CardsOf(target)?.TopDeckCard(ca.cardId.id, ca.appearEffect.id);
        return 0;
    }
}

/// <summary>The record of a card that moves to the top of the deck.</summary>
public class CardBuffTopByIdCA : BuffBaseCA
{
    [Reference<CardFactory>("卡牌")] public FactoryOrder cardId = new();
    [Reference<EffectFactory>("出现特效")] public FactoryOrder appearEffect = new();
}

/// <summary>Changes the number of cards that its holder has of a skill.</summary>
public class CardBuffChangeNum(CardBuffChangeNumCA ca) : BuffSustain(ca, "ExchangeCardNum")
{
    public int skill1NumOffset;
    public int skill2NumOffset;
    public int skill3NumOffset;

    public new CardBuffChangeNumCA ca => (CardBuffChangeNumCA)base.ca;

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        skill1NumOffset = SafeMath.SafeNumberToInt(ParamOr(ca.numSkillTag1, ca.numSkill_SN1));
        skill2NumOffset = SafeMath.SafeNumberToInt(ParamOr(ca.numSkillTag2, ca.numSkill_SN2));
        skill3NumOffset = SafeMath.SafeNumberToInt(ParamOr(ca.numSkillTag3, ca.numSkill_SN3));
    }
}

/// <summary>The record of a change to the number of a skill's cards.</summary>
public class CardBuffChangeNumCA : BuffSustainCA
{
    [Heading(" 改变技能数量 ")]
    [Property("技能1数量")] public long numSkill_SN1 = 10000;

    [Property("技能1数量标签")] public string numSkillTag1 = "";
    [Property("技能2数量")] public long numSkill_SN2 = 10000;
    [Property("技能2数量标签")] public string numSkillTag2 = "";
    [Property("技能3数量")] public long numSkill_SN3 = 10000;
    [Property("技能3数量标签")] public string numSkillTag3 = "";
}

/// <summary>Charges a card, which turns it into the next one of its chain.</summary>
public class CardBuffCharge(CardBuffChargeCA ca) : BuffBase(ca)
{
    private int _chargeTime;

    public new CardBuffChargeCA ca => (CardBuffChargeCA)base.ca;

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        _chargeTime = snapshot is null ? 0
            : Math.Max(0, SafeMath.SafeNumberToInt(Formula.GetValueSN(ca.source, ca.customDataTag, ca.rateFactorSN, snapshot, null, null)));
    }

    public override int OnStart(IBuffSystem target)
    {
        this.target = target;
        if (target is not CardProperty { card: CardCharge card } held || card.ca is not CardChargeCA { chargeSkillId.id: > 0 } record)
            return 0;
        var (steps, last) = (0, -1);
        for (CardChargeCA? at = record; steps < _chargeTime && at?.chargeSkillId.GetCA<SkillActiveCA>() is { } skill; steps++)
        {
            last = skill.id;
            at = skill.cardID.GetCA<CardCA>() as CardChargeCA;
        }
        eventManager.Broadcast(Enum_Event.CardCharge, held, steps);
        // Listeners may have destroyed the card.
        if (steps > 0 && !held.isRecycled)
            held.ChangeCard(last, card.owner, false, false);
        return 0;
    }
}

/// <summary>The record of how far a card is charged.</summary>
public class CardBuffChargeCA : BuffBaseCA
{
    [Heading(" 卡牌充能 ")]
    [Choice<Enum_Buff.DamageSource>("数据来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);

    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("倍率")] public long rateFactorSN = 10000;
}
