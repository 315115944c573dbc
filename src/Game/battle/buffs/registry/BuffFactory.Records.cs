public partial class BuffFactory
{
    /// <summary>
    /// Gives ten record kinds their shared tag first, then adds what single kinds need on top, and
    /// ends with the calculated and random values. BuffRecordAdjustCardCost gets nothing here
    /// beyond the tag.
    /// </summary>
    private void RegRecords()
    {
        For(
            typeof(BuffRecordDataDamageSource), typeof(BuffRecordDataTargetShield), typeof(BuffRecordDataAllTargetBuffLevelSum), typeof(BuffRecordDataCardNumByTag),
            typeof(BuffRecordDataUnitCountByTag), typeof(BuffRecordBuffLevel), typeof(BuffRecordCardCost), typeof(BuffRecordDotDamage), typeof(BuffRecordAdjustCardCost),
            typeof(BuffRecordEnvCountByID)).Word("tag", "记录标签");
        For(typeof(BuffRecordDataDamageSource), typeof(BuffRecordDataTargetShield)).Flag("isAdditive", "累加", "False");
        For<BuffRecordDataDamageSource>().Choice<Enum_Buff.DamageSource>("source", "数据源");
        // The schema is kept in a local because List opens a row that End must close. The buffId
        // between them belongs to a row of buffShieldList, and its choice is narrowed to the 护盾
        // category. As the label tells users, an empty list means that every shield is recorded.
        var shield = For<BuffRecordDataTargetShield>();
        shield.List<BuffShieldFVO>("buffShieldList", "护盾列表|不填记录所有护盾", "buffId", DotEffectShowDetail);
        shield.Reference("buffId", "护盾", nameof(BuffFactory), "护盾");
        shield.End();
        For<BuffRecordDataAllTargetBuffLevelSum>().Reference("buffFO", "指定buff", nameof(BuffFactory));
        RegCardCount(For<BuffRecordDataCardNumByTag>());
        RegUnitCount(For<BuffRecordDataUnitCountByTag>());
        RegNext(For<BuffRecordBuffLevel>(), "指定buff");
        For<BuffRecordCardCost>().Flag("isIgnoreLockCost", "使用锁定费用", "False");
        For<BuffRecordDotDamage>().Reference("buff", "周期buff", nameof(BuffFactory), PeriodicMod);
        For<BuffRecordEnvCountByID>().Reference("env", "指定环境", nameof(WeatherFactory), "基础环境");
        RegValues();
    }

    private void RegValues()
    {
        // The tag, formula and prefix come before List, so they belong to the buff itself, while
        // customTag falls between List and End and describes one row of customDataList.
        var formula = For<BuffCalculateCustormValue>();
        formula.Word("tag", "记录标签");
        formula.Word("formulaStr", "公式|+-SafeNum,*/Int");
        formula.Word("targetPrefix", "目标属性前缀", "tar");
        formula.List<BuffCalculateCustormValueFVO>("customDataList", "自定义数据列表", "customTag");
        formula.Word("customTag", "自定义数据标签");
        formula.End();
        // No list is opened here, so no End is needed; minimum, maximum and step each start at 0.
        var random = For<BuffRandomCustomValue>();
        random.Exact("minSN", "最小值", "0");
        random.Exact("maxSN", "最大值", "0");
        random.Exact("stepSN", "步长", "0");
        random.Word("tag", "记录标签");
    }
}
