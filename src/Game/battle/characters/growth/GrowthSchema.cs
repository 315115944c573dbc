using System.Xml;

/// <summary>The properties that talents, breakthroughs and awakenings share.</summary>
internal static class GrowthSchema
{
    public static void RegAttributes<T>(ModSchema schema) where T : class, new()
    {
        schema.List<T>("attributeList", "属性列表", "attributeType#num_SN");
        schema.Choice<Enum_Unit.AttributeType>("attributeType", "属性类型");
        schema.Choice<Enum_Unit.AttributeNumType>("numType", "值类型");
        schema.Exact("num_SN", "属性值", "0");
        schema.End();
    }

    /// <summary>Which cards are replaced, and which parameters grow.</summary>
    public static void RegChanges(ModSchema schema)
    {
        schema.Line("替换卡牌和属性");
        schema.List<TalentSkillChangeFVO>("skillChangeList", "替换卡牌列表", "oldSkillId#newSkillId");
        schema.Reference("oldSkillId", "原技能卡牌", nameof(SkillFactory));
        schema.Reference("newSkillId", "新技能卡牌", nameof(SkillFactory));
        schema.End();
        schema.List<TalentParamChangeFVO>("skillParamOffsetList", "调整属性列表", "skillId#tag#value_SN");
        schema.Reference("skillId", "调整技能|-1所有技能", nameof(SkillFactory));
        schema.Word("tag", "标签");
        schema.Exact("value_SN", "数值", "0");
        schema.End();
    }

    public static void RegMaterials<T>(ModSchema schema, string label, string factories) where T : class, new()
    {
        schema.List<T>("materialList", "消耗素材列表", summary: MaterialShowDetail);
        schema.Reference("itemId", label, factories);
        schema.Whole("num", "数量", "1");
        schema.End();
    }

    public static string MaterialShowDetail(XmlElement row) =>
        row["itemId"]?.InnerText is { Length: > 0 } id ? $"{row["num"]?.InnerText}X{RecordText.NameOf(id, nameof(SourceMaterialFactory))}" : "未配置";
}
