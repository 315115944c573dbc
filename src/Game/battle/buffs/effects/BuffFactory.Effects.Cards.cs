public partial class BuffFactory
{
    /// <summary>
    /// Calls the groups of options for buffs that deal with cards. A new private group in this part
    /// has no effect until it is called, and this is the place for it.
    /// </summary>
    private void RegPlayerCards()
    {
        RegDraws();
        RegDiscards();
        RegEnds();
        RegMakes();
        RegCardChanges();
        RegChoices();
        RegHeldByCards();
        RegChosenCards();
        RegCardViews();
    }

    /// <summary>
    /// Describes the options of the drawing buffs. For picks the buff types, and each call on its
    /// result gives them one option: a key, a label and often a default written as text. Keys are
    /// plain strings that the compiler doesn't check; cardSource, cardNum_SN and cardNumRateTag are
    /// spelled like the fields of BuffDrawCardBaseCA, so rename both sides together.
    /// </summary>
    private void RegDraws()
    {
        var all = For(
            typeof(BuffDrawCardBase), typeof(BuffDrawCardById), typeof(BuffDrawCardBySkill), typeof(BuffDrawCardBelongToSelf), typeof(BuffDrawCardByTags),
            typeof(BuffDrawCardWithMaxCost));
        all.Choice<Enum_Buff.CardSource>("cardSource", "抽卡来源", "OnlyDeck");
        all.Choice<Enum_Buff.DamageSource>("source", "数量来源", "FixedValue");
        all.Word("customDataTag", "自定义数据标签");
        // Exact goes with the keys that contain SN, whose values code such as BuffDrawCardBase
        // turns into an int through SafeMath. Plain counts, such as cardNum in RegDiscards, use
        // Whole instead.
        all.Exact("cardNum_SN", "抽卡数量", "1");
        // The tag comes before the number: BuffDrawCardBase reads this skill parameter first and
        // uses cardNum_SN only when the result is below 1.
        all.Word("cardNumRateTag", "抽卡数量标签");
        all.Choice<Enum_Buff.Condition>("condition", "费用条件", "All");
        all.Exact("cost_SN", "比较费用", "1");
        all.Flag("isRandomDeck", "不足时随机抽牌库", "False");
        all.Flag("isRandomGrave", "不足时随机抽墓地", "False");
        all.Flag("isCardNumFillHand", "抽满手牌", "False");
        // This buff goes on the drawn card, so the reference also passes ModsForCards; the next
        // one goes on the target and passes no such limit.
        all.Reference("buffId", "卡牌添加buff", nameof(BuffFactory), ModsForCards);
        all.Reference("targetBuffId", "目标添加buff", nameof(BuffFactory));
        all.Flag("isJudge", "兼容判断", "False");
        all.Flag("isRandom", "随机选择", "False");
        all.Flag("isReturnInHand", "可回手", "False");
        all.Flag("isOverHandNum", "可超过手牌上限", "False");
        For<BuffDrawCardById>().Reference("skillId", "技能", nameof(SkillFactory));
        For<BuffDrawCardBySkill>().Choice<Enum_Buff.SkillSelect>("skillSelect", "技能选择");
        RegTags(For<BuffDrawCardByTags>(), "tagList", "标签列表");
        For<BuffDrawCardByTags>().Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        For<BuffDrawCardByTags>().Flag("isSelf", "仅自身卡牌", "False");
        // This type is not in the group above and repeats several of its keys, so a change to a
        // shared default such as cardNum_SN has to be made in both places. Its tag keys start with
        // mask, unlike those of BuffDrawCardByTags.
        var grave = For<BuffDrawGraveRandomCard>();
        grave.Reference("maskCard", "指定卡牌", nameof(CardFactory));
        RegTags(grave, "maskTagList", "标签列表");
        grave.Choice<Enum_Buff.CheckTagType>("maskTagType", "检索方式");
        grave.Exact("cardNum_SN", "数量", "1");
        grave.Word("cardNumRateTag", "数量标签");
        grave.Choice<Enum_Buff.Condition>("condition", "费用条件", "All");
        grave.Exact("cost_SN", "比较费用", "1");
        grave.Reference("buffId", "卡牌添加buff", nameof(BuffFactory), ModsForCards);
        grave.Reference("targetBuffId", "目标添加buff", nameof(BuffFactory));
        grave.Choice<Enum_Buff.SearchGrave>("where2Search", "去向");
        grave.Flag("isTop", "置顶", "False");
        grave.Flag("isRandom", "不足时随机", "False");
    }

    /// <summary>
    /// The groups here overlap, and a type gets the options of each group that names it.
    /// BuffDiscardCardByTag, for one, collects the note tag, the graveyard flag, the tag search,
    /// the count and the target's buff from five separate calls.
    /// </summary>
    private void RegDiscards()
    {
        var noted = For(
            typeof(BuffDiscardCard), typeof(BuffDiscardCardByIndex), typeof(BuffDiscardCardByTag), typeof(BuffDiscardDeckCardByTag), typeof(BuffDiscardDeckByIndex),
            typeof(BuffDiscardHandByLeastCost));
        noted.Word("tag", "记录标签");
        var hand = For(typeof(BuffDiscardCard), typeof(BuffDiscardCardByIndex), typeof(BuffDiscardCardByTag));
        hand.Flag("isToGraveyard", "进入墓地", "True");
        hand.Reference("discardBuff", "弃牌添加buff", nameof(BuffFactory));
        var tagged = For(typeof(BuffDiscardCardByTag), typeof(BuffDiscardDeckCardByTag));
        RegTags(tagged, "tagList", "标签列表");
        tagged.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        tagged.Exact("cost_SN", "比较费用", "0");
        // Here judgeType is the comparison for the cost, from Enum_Buff.JudgeType. The same key in
        // RegHandCosts holds a way of matching tags, so the two can't share a call.
        tagged.Choice<Enum_Buff.JudgeType>("judgeType", "费用条件");
        tagged.Flag("isDiscardOther", "不足时随机弃牌", "False");
        For(typeof(BuffDiscardCard), typeof(BuffDiscardCardByTag), typeof(BuffDiscardDeckCardByTag), typeof(BuffDiscardDeckByIndex)).Whole("cardNum", "数量", "1");
        // The group of the line above with BuffDiscardBtnExtra added, which takes a buff but no
        // count.
        For(typeof(BuffDiscardCard), typeof(BuffDiscardCardByTag), typeof(BuffDiscardDeckCardByTag), typeof(BuffDiscardDeckByIndex), typeof(BuffDiscardBtnExtra))
            .Reference("buffId", "目标添加buff", nameof(BuffFactory));
        For<BuffDiscardCard>().Word("cardNumTag", "数量标签");
        For<BuffDiscardCardByIndex>().Whole("handIndex", "手牌位置", "0");
        For<BuffDiscardCardByIndex>().Flag("isExcludeSelf", "排除自身卡牌", "False");
        // The deck position starts at 1, while the hand position above starts at 0.
        For<BuffDiscardDeckByIndex>().Whole("deckIndex", "牌库位置", "1");
        // Shares only the note tag with the other discards. Its count, count tag and buffs have
        // keys of their own, so an edit to cardNum or buffId above doesn't reach it.
        var cheap = For<BuffDiscardHandByLeastCost>();
        cheap.Whole("count", "数量", "0");
        cheap.Word("countType", "数量标签");
        cheap.Reference("cardBuff", "卡牌添加buff", nameof(BuffFactory));
        cheap.Reference("targetBuff", "目标添加buff", nameof(BuffFactory));
        cheap.Flag("isEnough", "弃足数量", "False");
        For<BuffDiscardBtnExtra>().Flag("isCancelAutoDraw", "取消自动抽牌", "False");
        For<BuffDiscardBtnExtra>().Flag("isDrawCard", "按抽牌数执行", "False");
        // Uses the same three keys as BuffBattleCost: a source, a tag for custom data and a rate.
        var sooner = For<BuffReduceDiscardCD>();
        sooner.Choice<Enum_Buff.DamageSource>("costSource", "数据来源");
        sooner.Word("customDataTag", "自定义数据标签");
        sooner.Exact("costRate_SN", "倍率", "1");
    }

    /// <summary>
    /// Describes the buffs that destroy cards. The type name BuffDestoryCardByUnit is spelled this
    /// way in code, so a search for "Destroy" misses it.
    /// </summary>
    private void RegEnds()
    {
        var piles = For(typeof(BuffDestoryCardByUnit), typeof(BuffDestroyCardByCost), typeof(BuffDestroyCardByTag));
        // The three piles all start at False, so a record left at its defaults names no pile to
        // look in; CardBuffAddBuffToLocation in RegChosenCards starts with True for its three.
        piles.Flag("isIncludeHand", "包含手牌", "False");
        piles.Flag("isIncludeDeck", "包含牌库", "False");
        piles.Flag("isIncludeGrave", "包含墓地", "False");
        For<BuffDestoryCardByUnit>().Reference("unitId", "单位", nameof(UnitFactory));
        var cost = For<BuffDestroyCardByCost>();
        cost.Choice<Enum_Buff.Condition>("conditionType", "条件");
        cost.Exact("cost_SN", "比较费用", "1");
        cost.Whole("count", "数量", "1");
        var tagged = For<BuffDestroyCardByTag>();
        RegTags(tagged, "tagList", "标签列表");
        tagged.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        tagged.Choice<Enum_Buff.DamageSource>("source", "数量来源", "FixedValue");
        tagged.Word("customDataTag", "自定义数据标签");
        // Works as the rate of the source two lines up, not as a bare count: with the default
        // FixedValue and 1 the label reads as one card.
        tagged.Exact("cardNumRate_SN", "数量", "1");
        tagged.Reference("buffId", "拥有者添加buff", nameof(BuffFactory));
        tagged.Choice<Enum_Buff.TargetType>("targetType", "目标", "Everyone");
        tagged.Reference("handBuffId", "手牌需持有buff", nameof(BuffFactory));
        tagged.Flag("isRandomMakeUp", "不足时随机", "False");
        tagged.Reference("effectId", "销毁特效", nameof(EffectFactory));
        tagged.Whole("hideViewDelay", "隐藏延迟", "-1");
        tagged.Whole("destroyViewDelay", "销毁延迟", "-1");
        For<BuffDestroyCardInHand>().Flag("isDeadDontDestroy", "死亡不销毁", "False");
    }

    private void RegMakes()
    {
        var all = For(typeof(BuffCreateCardBase), typeof(BuffCreateCard), typeof(BuffCreateCardBySkillLv));
        // BuffCreateCard parses this text back into the same enum when it starts, so the choice
        // must stay on CardPositionType.
        all.Choice<Enum_Cards.CardPositionType>("destination", "位置");
        all.Choice<Enum_Buff.DamageSource>("source", "数据来源");
        all.Word("customDataTag", "自定义数据标签");
        // BuffCreateCard hands this rate to the formula together with the source, and the result,
        // turned into an int, is the number of cards.
        all.Exact("rateFactorSN", "倍率", "1");
        all.Exact("cost_SN", "费用变动", "0");
        all.Flag("isTempCost", "临时费用", "True");
        all.Flag("isChangeCardType", "改变卡牌类型", "False");
        all.Choice<Enum_Cards.CardType>("cardType", "卡牌类型");
        all.Flag("isTarget", "属于目标", "False");
        // Despite its key this names a skill: BuffCreateCard asks the reference for a
        // SkillActiveCA and builds the card from that. Pointing it at CardFactory would break that
        // lookup. BuffCreateCardBase is left out and gets no such option.
        For(typeof(BuffCreateCard), typeof(BuffCreateCardBySkillLv)).Reference("drawCardId", "技能", nameof(SkillFactory));
        For<BuffCreateCardBySkillLv>().Choice<Enum_Buff.SkillSelect>("skillSelect", "技能选择");
        // Has two tag lists, each with its own way of matching, so the cards to combine and the
        // target card are described apart.
        var together = For<BuffCombineCard>();
        RegTags(together, "tagList", "羁绊标签列表");
        together.Choice<Enum_Buff.CheckTagType>("checkTagType", "检索方式");
        RegTags(together, "targetTagList", "目标标签列表");
        together.Choice<Enum_Buff.CheckTagType>("checkTargetTagType", "目标检索方式");
        together.Reference("targetBuffId", "目标卡牌buff", nameof(BuffFactory));
    }

    /// <summary>
    /// Spreads the options by what each exchange needs. BuffChangeCardToOriginal names no
    /// destination, BuffExchangeCardById names no original skill, and BuffExchangeCard appears in
    /// each group here.
    /// </summary>
    private void RegCardChanges()
    {
        For(typeof(BuffExchangeCard), typeof(BuffChangeCardLasting), typeof(BuffChangeCardToOriginal)).Reference("originalCardID", "原技能", nameof(SkillFactory));
        For(typeof(BuffExchangeCard), typeof(BuffChangeCardLasting), typeof(BuffExchangeCardById)).Reference("destinationCardID", "目标技能", nameof(SkillFactory));
        For<BuffExchangeCard>().Flag("isFindOriginalCard", "检索初始卡牌", "False");
        // BuffChangeCardLasting is not in this group, so it has no choice of piles.
        var piles = For(typeof(BuffExchangeCard), typeof(BuffChangeCardToOriginal));
        piles.Flag("bHand", "手牌", "False");
        piles.Flag("bLibrary", "牌库", "False");
        piles.Flag("bGraveyard", "墓地", "False");
        piles.Flag("isChangeLeaderCard", "队长卡", "False");
        piles.Flag("isChangeLeaderCardCondition", "替换队长技条件", "False");
        For(typeof(BuffExchangeCard), typeof(BuffExchangeCardById), typeof(BuffChangeCardToOriginal)).Flag("isDispelAll", "驱散所有buff", "False");
        For(typeof(BuffExchangeCard), typeof(BuffExchangeCardById)).Flag("isChangeOrigin", "改变初始卡牌", "False");
    }

    private void RegChoices()
    {
        For<BuffChooseDeckCard>().Whole("cardNum", "数量", "0");
        For<BuffChooseDeckCard>().Word("cardNumTag", "数量标签");
        var found = For<BuffFoundCard>();
        // Opens a list whose entries are UnitCardFVO; the calls up to End describe one entry, and
        // "skillId#num" repeats the keys of those two calls. Rename a key in both places, and keep
        // End last, or later options would count as part of the entry.
        found.List<UnitCardFVO>("skillList", "技能列表", "skillId#num");
        found.Reference("skillId", "技能", nameof(SkillFactory));
        found.Whole("num", "次数", "-1");
        found.End();
        var back = For<BuffCallBackCard>();
        back.Choice<Enum_Cards.CardType>("type", "卡牌类型");
        RegTags(back, "tagList", "标签列表");
        back.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        For<BuffSetAutoDrawCardInterval>().Exact("frameSN", "间隔帧数", "0");
    }

    private void RegHeldByCards()
    {
        var cost = For<CardBuffSetCost>();
        // Line takes only a text and no key, so it explains without storing a value. This one says
        // that a negative number lowers the cost and others raise it: cost_SN is a change, -1
        // meaning one less, while lockCost_SN below is the cost itself.
        cost.Line("负值减少费用,反之增加");
        cost.Exact("cost_SN", "费用", "0");
        cost.Flag("isTempCost", "临时费用", "True");
        For<CardBuffLockCost>().Exact("lockCost_SN", "锁定费用", "0");
        RegTags(For<CardBuffSetTag>(), "tagList", "标签列表");
        For<CardBuffSetTag>().Flag("isAdd", "添加", "True");
        For<CardBuffSetStartAction>().Reference("buffId", "buff", nameof(BuffFactory));
        var charge = For<CardBuffCharge>();
        charge.Line(" 卡牌充能 ");
        charge.Choice<Enum_Buff.DamageSource>("source", "数据来源");
        charge.Word("customDataTag", "自定义数据标签");
        charge.Exact("rateFactorSN", "倍率", "1");
        var number = For<CardBuffChangeNum>();
        number.Line(" 改变技能数量 ");
        // Gives numSkill_SN1 and numSkillTag1 up to numSkill_SN3 and numSkillTag3. The keys are
        // built here, so a search for a full key such as numSkillTag2 won't find this line.
        for (var skill = 1; skill <= 3; skill++)
        {
            number.Exact($"numSkill_SN{skill}", $"技能{skill}数量", "1");
            number.Word($"numSkillTag{skill}", $"技能{skill}数量标签");
        }
    }

    private void RegChosenCards()
    {
        var tagged = For<CardBuffAddBuffByTag>();
        // The pile is called from here but source in CardBuffAddBuffByCost below, though both
        // choose a CardPositionType. In the other groups source chooses where a number comes from.
        tagged.Choice<Enum_Cards.CardPositionType>("from", "来源");
        RegTags(tagged, "tagList", "标签列表");
        tagged.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
        tagged.Whole("cardNum", "数量", "0");
        tagged.Flag("isRepeatable", "可重复", "False");
        tagged.Choice<Enum_Buff.TargetType>("targetType", "目标", "Everyone");
        // The two texts describe one option counted from either end. In a hand of six, -1 and 5
        // are both the leftmost card, and 0, the default, is the rightmost, the same as -6.
        For<CardBuffAddBuffByIndex>().Line("手牌序列号从左往右-1至-6");
        For<CardBuffAddBuffByIndex>().Line("或者从右往左0至5");
        For<CardBuffAddBuffByIndex>().Whole("handIndex", "手牌位置", "0");
        // The limit of 6 is only written in the text, as are the ranges above; if the hand's size
        // changes, these lines must be edited by hand.
        For<CardBuffAddBuffByRandom>().Line("手牌数量上限6");
        For<CardBuffAddBuffByRandom>().Whole("count", "数量", "1");
        For<CardBuffAddBuffByCost>().Choice<Enum_Cards.CardPositionType>("source", "来源");
        var priced = For(typeof(CardBuffAddBuffByCost), typeof(CardBuffReserveCardByCost));
        priced.Choice<Enum_Buff.Condition>("condition", "条件");
        priced.Exact("cost_SN", "比较费用", "0");
        For<CardBuffAddBuffByCost>().Flag("isOnlyOne", "仅一张", "True");
        // Stays out of the shared reference further down: its key is buff, not buffId, and it
        // passes no ModsForCards.
        var place = For<CardBuffAddBuffToLocation>();
        place.Flag("isIncludeDeck", "包含牌库", "True");
        place.Flag("isIncludeHand", "包含手牌", "True");
        place.Flag("isIncludeGrave", "包含墓地", "True");
        place.Reference("buff", "buff", nameof(BuffFactory));
        For<CardBuffReserveCardByCost>().Flag("isToGrave", "进入墓地", "True");
        // Tells the editor that the target gains the buff once for each card thrown away, so three
        // cards give it three times.
        For<CardBuffReserveCardByCost>().Line("每弃牌一次,目标添加一次buff");
        For(
            typeof(CardBuffAddBuffByTag), typeof(CardBuffAddBuffByIndex), typeof(CardBuffAddBuffByRandom), typeof(CardBuffAddBuffByCost), typeof(CardBuffReserveCardByCost))
            .Reference("buffId", "buff", nameof(BuffFactory), ModsForCards);
        For<CardBuffTopById>().Reference("cardId", "卡牌", nameof(CardFactory));
        For<CardBuffTopById>().Reference("appearEffect", "出现特效", nameof(EffectFactory));
    }

    private void RegCardViews()
    {
        var effect = For<CardViewBuffEffect>();
        effect.List<CardViewBuffEffectFVO>("effectList", "特效列表", "level#effectId#leaderEffectId");
        effect.Whole("level", "特效层级", "1");
        // Both effects of an entry pass the same extra text to their reference, which appearEffect
        // in RegChosenCards does not; keep the two alike.
        effect.Reference("effectId", "SkelUI特效", nameof(EffectFactory), "SkelUI特效#");
        effect.Reference("leaderEffectId", "队长技SkelUI特效", nameof(EffectFactory), "SkelUI特效#");
        effect.End();
        var both = For(typeof(CardViewBuffAddBuffById), typeof(CardViewBuffDispelBuffById));
        // The last argument is worked out from the OnCardView group rather than written here, so
        // it follows that group when the group changes.
        both.Reference("buff", "指定buff", nameof(BuffFactory), NamesOf(Group.OnCardView, '#'));
        // Only the dispel has levels to take and an effect to trigger; the buff that adds shares
        // just the reference and the sync flag.
        For<CardViewBuffDispelBuffById>().Whole("dispelTime", "驱散层数", "1");
        For<CardViewBuffDispelBuffById>().Flag("isTriggerDispelEffect", "触发驱散效果", "True");
        both.Flag("isSyncLogic", "同步逻辑层", "False");
    }
}
