/// <summary>What buffs hold stands at the fields of their records; here is what kinds share in other ways, in the order that editors show.</summary>
public partial class BuffFactory
{
    /// <summary>The kinds that last, with commas between them.</summary>
    public string SustainModName => NamesOf(Group.Lasting, ',');

    /// <summary>
    /// The sequence of calls is the sequence editors show, so moving a call moves its properties on
    /// screen. Shared base fields come first, then those of lasting kinds, then the groups of
    /// related kinds, and the sound last.
    /// </summary>
    public override void RegProperties()
    {
        RegIdentity();
        RegFields<BuffBaseCA>();
        // Built from the comma-joined names of the lasting group and kept in a local, because it
        // is used twice: the flag goes in before the BuffSustainCA fields and the heading for
        // special parameters after them.
        var lasting = new ModSchema(this, SustainModName);
        lasting.Flag("isBindAction", "绑定动作|单位切换到其他动作时驱散", "false");
        RegFields<BuffSustainCA>();
        lasting.Line("特殊参数");
        // For compares exact types against Kinds, so a subclass of a listed type is not covered,
        // and a type that Kinds lacks drops out without an error. The joined names follow the
        // order of Kinds, not that of the arguments.
        For(typeof(BuffChangeBuff), typeof(BuffExchangeInvalidBuff)).Line(" 替换buff ");
        // Two kinds use the key immuneEffect with different enums, so they need separate
        // registrations; joining them in one For would offer one of them the wrong choices.
        For<BuffImmuneEffect>().Choice<Enum_Buff.BaseEffect>("immuneEffect", "免疫效果");
        For<BuffImmuneSpecialEffect>().Choice<Enum_Buff.SpecialEffect>("immuneEffect", "特殊效果");
        RegTriggers();
        RegNotes();
        RegSearches();
        // Both exchange kinds share this reference, so it is registered once for the pair, ahead
        // of the BuffExchangeCardCA fields. The isChangeOrigin flag further down goes to
        // BuffExchangeCard alone.
        For(typeof(BuffExchangeCard), typeof(BuffChangeCardToOriginal)).Reference("originalCardID", "原技能", nameof(SkillFactory));
        RegFields<BuffExchangeCardCA>();
        RegFields();
        For<BuffExchangeCard>().Flag("isChangeOrigin", "改变初始卡牌", "False");
        RegDiscards();
        RegBranches();
        RegDispels();
        RegAdjusters();
        var all = new ModSchema(this, "");
        all.Line("buff音效");
        all.Reference("sound", "buff音效", nameof(SoundFactory));
    }

    /// <summary>
    /// Fields of the trigger base go in before the flag for card triggers, and those of the
    /// target-type base before the two judgeBuffId references. These two share a key but look in
    /// different factories: one picks a buff, the other a buff type.
    /// </summary>
    private void RegTriggers()
    {
        RegFields<BuffTriggerBaseCA>();
        For(
            typeof(BuffTriggerGetCard), typeof(BuffTriggerLoseCardFromHandByAnyWay), typeof(BuffTriggerGetCardInHandByAnyWay), typeof(BuffTriggerUseCard),
            typeof(BuffTriggerBeforeUseCard), typeof(BuffTriggerDiscard), typeof(BuffTriggerExiled), typeof(BuffTriggerSameCardInHand), typeof(BuffTriggerChangeCard),
            typeof(BuffTriggerDrawCard)).Flag("isIgnoreDeadCard", "忽略死人的卡|死亡角色卡牌不触发效果", "False");
        RegFields<BuffTriggerByTargetTypeBaseCA>();
        For<BuffTriggerBuffLevel>().Reference("judgeBuffId", "指定buff", nameof(BuffFactory));
        For<BuffTriggerBuffLevelByType>().Reference("judgeBuffId", "指定buff类型", nameof(BuffTypeFactory));
    }

    private void RegNotes()
    {
        // Ten record kinds and six discard kinds share the key tag under one label. A new kind
        // that writes a tagged value must be added to this list to get the property from here.
        For(
            typeof(BuffRecordDataDamageSource), typeof(BuffRecordDataTargetShield), typeof(BuffRecordDataAllTargetBuffLevelSum), typeof(BuffRecordDataCardNumByTag),
            typeof(BuffRecordDataUnitCountByTag), typeof(BuffRecordBuffLevel), typeof(BuffRecordCardCost), typeof(BuffRecordDotDamage), typeof(BuffRecordAdjustCardCost),
            typeof(BuffRecordEnvCountByID), typeof(BuffDiscardCard), typeof(BuffDiscardCardByIndex), typeof(BuffDiscardCardByTag), typeof(BuffDiscardDeckCardByTag),
            typeof(BuffDiscardDeckByIndex), typeof(BuffDiscardHandByLeastCost)).Word("tag", "记录标签");
        For(typeof(BuffRecordDataDamageSource), typeof(BuffRecordDataTargetShield)).Flag("isAdditive", "累加", "False");
        // Just three of the six discard kinds above get these two properties; the deck kinds and
        // BuffDiscardHandByLeastCost stay out. Cards go to the graveyard unless the flag is
        // cleared.
        var hand = For(typeof(BuffDiscardCard), typeof(BuffDiscardCardByIndex), typeof(BuffDiscardCardByTag));
        hand.Flag("isToGraveyard", "进入墓地", "True");
        hand.Reference("discardBuff", "弃牌添加buff", nameof(BuffFactory));
    }

    /// <summary>
    /// The two groups use the same three helpers but place other properties between them
    /// differently. Counting kinds show the half width right after the target choice, searching
    /// kinds show it last and add a target count before the buff filters. That is why the shared
    /// part is split into helpers instead of being one block.
    /// </summary>
    private void RegSearches()
    {
        var count = For(typeof(BuffJudgeUnitCount), typeof(BuffRecordDataUnitCountByTag));
        RegWhom(count);
        count.Exact("halfWidth_SN", "半宽|由检索半径决定", "0");
        RegFigure(count);
        RegHolder(count);
        For<BuffSearchUnitAddBuff>().Flag("isForceSearch", "强制检索", "False");
        var search = For(typeof(BuffHalo), typeof(BuffSearchUnitAddBuff), typeof(BuffFindTargets));
        RegWhom(search);
        RegFigure(search);
        search.Whole("targetCount", "目标数量", "0");
        RegHolder(search);
        search.Exact("halfWidth_SN", "半宽", "0");
    }

    /// <summary>
    /// The tagId reference describes a row of targetTagList. End has to come before the helper
    /// returns, since callers go on adding properties of the buff itself to the same schema.
    /// </summary>
    private static void RegWhom(ModSchema schema)
    {
        schema.Choice<Enum_Unit.TargetType>("targetType", "目标类型");
        schema.List<UnitTagFVO>("targetTagList", "标签列表", "tagId", ShowTagDetail);
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
    }

    /// <summary>
    /// These four make up one comparison: which attribute, how to compare it, which kind of number
    /// to take, and the number to compare with, 0 by default.
    /// </summary>
    private static void RegFigure(ModSchema schema)
    {
        schema.Choice<Enum_Unit.AttributeType>("attributeType", "属性类型");
        schema.Choice<Enum_Buff.Condition>("condition", "条件");
        schema.Choice<Enum_Unit.AttributeNumType>("numberType", "数值类型");
        schema.Exact("number_SN", "数值", "0");
    }

    /// <summary>
    /// The buff type filter takes precedence: its label tells users that filling it in disables the
    /// filter by single buff. Judge type and level then go together as a comparison on the buff's
    /// layers, with 0 as the starting level.
    /// </summary>
    private static void RegHolder(ModSchema schema)
    {
        schema.Reference("filterBuffTypeFO", "筛选目标buff类型|填写后Buff筛选失效", nameof(BuffTypeFactory));
        schema.Reference("filterBuffFO", "筛选目标buff", nameof(BuffFactory));
        schema.Choice<Enum_Buff.JudgeType>("filterBuffJudgeType", "Buff筛选条件");
        schema.Whole("filterBuffLevel", "Buff层数", "0");
        schema.Choice<Enum_Unit.Stance>("filterStance", "筛选站位");
        schema.Choice<Enum_Unit.Position>("filterPosition", "筛选位置");
        schema.Flag("isAimSelf", "以自己为目标", "False");
    }

    private void RegDiscards()
    {
        // This trio differs from the one in RegNotes: the deck kind by tag is in and the kind by
        // index is out. BuffDiscardCard is in both, so it has two buff references, discardBuff for
        // the act of discarding and buffId for the target.
        var some = For(typeof(BuffDiscardCard), typeof(BuffDiscardCardByTag), typeof(BuffDiscardDeckCardByTag));
        some.Whole("cardNum", "数量", "1");
        some.Reference("buffId", "目标添加buff", nameof(BuffFactory));
        For<BuffDiscardCard>().Word("cardNumTag", "数量标签");
    }

    // Rows of skills have other words elsewhere, and a tree's nodes are no list.
    private void RegBranches()
    {
        var found = For<BuffFoundCard>();
        // The last argument names the row's columns, parted by #, and must match the keys
        // registered before End: here skillId and num. A new row starts with num at -1.
        found.List<UnitCardFVO>("skillList", "技能列表", "skillId#num");
        found.Reference("skillId", "技能", nameof(SkillFactory));
        found.Whole("num", "次数", "-1");
        found.End();
        var tree = For<BuffTree>();
        // Tree opens a scope just as List does, so targetType and buffId describe a node, and End
        // closes it. No column string is passed here.
        tree.Tree<BuffTreeNodeFVO>("treeRoot", "buff列表");
        tree.Choice<Enum_Buff.Target>("targetType", "目标");
        tree.Reference("buffId", "buff", nameof(BuffFactory));
        tree.End();
    }

    private void RegDispels()
    {
        // Four kinds take a layer count, which starts at 1, but BuffDispelByType is left out of
        // the flag on the next line.
        For(typeof(BuffDispelByType), typeof(BuffDispelById), typeof(BuffDispelByBuffType), typeof(BuffDispelByTag)).Whole("dispelTime", "驱散层数", "1");
        For(typeof(BuffDispelById), typeof(BuffDispelByBuffType), typeof(BuffDispelByTag)).Flag("isTriggerDispelEffect", "触发驱散效果", "True");
    }

    private void RegAdjusters()
    {
        // The flag sets the direction of the change: True lengthens the time and False shortens
        // it, as its label says. The amount is named by customTag, and customTagSource chooses
        // whose tag is read.
        var lasting = For(typeof(BuffAdjustSustainTimeById), typeof(BuffAdjustSustainTimeByType), typeof(BuffAdjustSustainTimeByBuffTypeSustain));
        lasting.Word("customTag", "调整值标签");
        lasting.Flag("isAddTime", "增加时间|否则减少", "True");
        lasting.Choice<Enum_Buff.Target>("customTagSource", "标签来源");
    }

    /// <summary>The properties of one kind.</summary>
    private ModSchema For<TBuff>() where TBuff : BuffBase => For(typeof(TBuff));

    /// <summary>Properties that several kinds have.</summary>
    private ModSchema For(params Type[] buffs) => new(this, string.Join(',', Kinds.Where(kind => buffs.Contains(kind.Buff)).Select(static kind => kind.Name)));
}
