public partial class BuffFactory
{
    private void RegJudges()
    {
        var attribute = For<BuffJudgeAttribute>();
        attribute.Choice<Enum_Unit.AttributeType>("attributeType", "属性类型");
        attribute.Choice<Enum_Buff.JudgeType2>("judgeType", "判断条件");
        attribute.Exact("value_SN", "比较值", "0");
        attribute.Word("valueTag", "比较值标签");
        var both = For<BuffJudgeAttributeSelfAndTarget>();
        both.Choice<Enum_Unit.AttributeType>("ownerAttributeType", "自身属性类型");
        both.Choice<Enum_Unit.AttributeType>("targetAttributeType", "目标属性类型");
        both.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件|自身与目标比较");
        var hp = For<BuffJudgeHpPrecent>();
        hp.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        hp.Exact("value_SN", "血量百分比", "1");
        hp.Word("tag", "血量百分比标签");
        RegBuffJudges();
        RegUnitJudges();
        RegHitJudges();
        RegSideJudges();
    }

    private void RegBuffJudges()
    {
        var level = For<BuffJudgeBuffLevel>();
        level.Reference("judgeBuffId", "指定buff", nameof(BuffFactory));
        level.Whole("judgeLevel", "指定等级", "0");
        level.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        For<BuffJudgeBuffType>().Reference("buffTypeFO", "指定buff类型", nameof(BuffTypeFactory));
        var list = For<BuffJudgeBuffList>();
        list.List<BuffJudgeBuffListFVO>("buffList", "buff列表", "buffId", DotEffectShowDetail);
        list.Reference("buffId", "指定buff", nameof(BuffFactory));
        list.End();
        list.Choice<Enum_Buff.JudgeType>("compareType", "判断条件");
        list.Whole("num", "数量", "0");
        var tag = For<BuffJudgeTag>();
        tag.Reference("judgeTagId", "标签", nameof(TagFactory));
        tag.Whole("judgeTagNum", "标签数量", "0");
        tag.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
    }

    private void RegUnitJudges()
    {
        For<BuffJudgeCurrentAction>().Reference("actionId", "指定动作", nameof(UnitActionFactory));
        For<BuffJudgeTeam>().Choice<Enum_Buff.TeamType>("teamType", "阵营");
        For<BuffJudgeSurvival>().Flag("isIncludeSummon", "包含召唤物", "False");
        var dead = For<BuffJudgeDeadByUnitId>();
        dead.Choice<Enum_Unit.SelfMask>("team", "阵营");
        dead.Reference("unit", "指定单位|不填使用标签检索", nameof(UnitFactory));
        RegUnitTags(dead);
        dead.Flag("isDead", "检索死亡单位", "True");
        var count = For<BuffJudgeUnitCount>();
        RegUnitCount(count);
        count.Choice<Enum_Buff.JudgeType>("judgeCondition", "判断条件");
        count.Whole("count", "数量", "0");
    }

    private static void RegUnitTags(ModSchema schema)
    {
        schema.List<UnitTagFVO>("targetTagList", "标签列表", "tagId", ShowTagDetail);
        schema.Reference("tagId", "标签", nameof(TagFactory));
        schema.End();
    }

    private static void RegUnitCount(ModSchema schema)
    {
        schema.Choice<Enum_Unit.TargetType>("targetType", "目标类型");
        RegUnitTags(schema);
        schema.Exact("halfWidth_SN", "半宽|由检索半径决定", "0");
        RegAttributeFilter(schema);
        RegHolderFilter(schema);
        schema.Exact("radius_SN", "检索半径", "0");
    }

    private static void RegAttributeFilter(ModSchema schema)
    {
        schema.Choice<Enum_Unit.AttributeType>("attributeType", "属性类型");
        schema.Choice<Enum_Buff.Condition>("condition", "条件");
        schema.Choice<Enum_Unit.AttributeNumType>("numberType", "数值类型");
        schema.Exact("number_SN", "数值", "0");
    }

    private static void RegHolderFilter(ModSchema schema)
    {
        schema.Reference("filterBuffTypeFO", "筛选目标buff类型|填写后Buff筛选失效", nameof(BuffTypeFactory));
        schema.Reference("filterBuffFO", "筛选目标buff", nameof(BuffFactory));
        schema.Choice<Enum_Buff.JudgeType>("filterBuffJudgeType", "Buff筛选条件");
        schema.Whole("filterBuffLevel", "Buff层数", "0");
        schema.Choice<Enum_Unit.Stance>("filterStance", "筛选站位");
        schema.Choice<Enum_Unit.Position>("filterPosition", "筛选位置");
        schema.Flag("isAimSelf", "以自己为目标", "False");
    }

    private void RegHitJudges()
    {
        var luck = For<BuffJudgeProbability>();
        luck.Exact("judgeRate_SN", "概率", "0.1");
        luck.Word("judgeRateTag", "概率标签");
        luck.Choice<Enum_Buff.LuckType>("luckType", "幸运类型");
        var source = For<BuffJudgeDamageSource>();
        source.Choice<Enum_Buff.DamageSource>("damageSource", "数据源");
        source.Word("customDataTag", "自定义数据标签");
        source.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        source.Exact("compareValue_SN", "比较值", "1");
        source.Word("skillRateTag", "比较值标签");
        For<BuffJudgeDamageType>().Choice<Enum_Buff.DamageType>("damageType", "伤害类型");
    }

    private void RegSideJudges()
    {
        var cost = For<BuffJudgeCost>();
        cost.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        cost.Exact("compareValue_SN", "比较费用", "1");
        cost.Word("skillRateTag", "比较费用标签");
        var restore = For<BuffJudgeCostRestore>();
        restore.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        restore.Exact("compareValue_SN", "比较回费速率", "0");
        restore.Flag("compareWithTeamData", "是否与小队初始值比较", "False");
        var level = For<BuffJudgeTeamBuffLevel>();
        level.Reference("buff", "小队buff", nameof(BuffFactory));
        level.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        level.Whole("level", "层级", "0");
        var job = For<BuffJudgeJob>();
        job.Reference("jobId", "职业", nameof(TagFactory), "职业");
        job.Flag("isIncludeFall", "包含阵亡角色", "False");
        For<BuffJudgeWeather>().Reference("weather", "天气", nameof(WeatherFactory));
    }

    private void RegCardJudges()
    {
        var tag = For<BuffJudgeCardTag>();
        RegTags(tag, "judgeTagList", "标签列表");
        tag.Choice<Enum_Buff.CheckTagType>("judgeType", "检索方式");
        For<BuffJudgeCardCurrentCharge>().Whole("currentCharge", "当前充能数", "0");
        For<BuffJudgeCardChargeTotal>().Whole("chargeTotal", "总可充能数", "0");
        For(typeof(BuffJudgeCardCurrentCharge), typeof(BuffJudgeCardChargeTotal)).Choice<Enum_Buff.JudgeType>("compareType", "判断条件");
        var number = For(typeof(BuffJudgeCardNum), typeof(BuffJudgeCardNumByTag));
        RegCardCount(number);
        number.Choice<Enum_Buff.JudgeType>("judgeType", "判断条件");
        number.Whole("cardNum", "卡牌数量", "0");
        var cost = For<BuffJudgeCardCost>();
        cost.Choice<Enum_Buff.Condition>("condition", "判断条件");
        cost.Exact("target_Cost_SN", "比较费用", "0");
        For<BuffJudgeCardColor>().Flag("isSameColor", "颜色相同", "False");
    }

    private static void RegCardCount(ModSchema schema)
    {
        schema.Flag("isIncludeDeck", "包含牌库", "False");
        schema.Flag("isIncludeHand", "包含手牌", "False");
        schema.Flag("isIncludeGrave", "包含墓地", "False");
        RegTags(schema, "tagList", "标签列表");
        schema.Choice<Enum_Buff.CheckTagType>("tagType", "检索方式");
    }
}
