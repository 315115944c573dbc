/// <summary>The properties by which actions and shots choose among their targets.</summary>
internal static class TargetFilterSchema
{
    /// <summary>
    /// The caller's schema decides which mods get these properties. The strings are the field names
    /// of the records that hold a filter, such as FrameEventCreateBulletCA.
    /// </summary>
    public static void Reg(ModSchema schema)
    {
        schema.Choice<Enum_Unit.AttributeType>("attributeType", "属性类型");
        schema.Choice<Enum_Buff.Condition>("condition", "条件");
        schema.Choice<Enum_Unit.AttributeNumType>("numberType", "数值类型");
        schema.Exact("number_SN", "数值");
        // According to its label, an empty type turns this filter off, and a filled one makes the
        // filter by a single buff below ineffective.
        schema.Reference("buffTypeFO", "筛选目标buff类型|不填不启用Buff类型筛选，启用类型筛选Buff筛选失效", nameof(BuffTypeFactory));
        schema.Reference("buffFO", "筛选目标buff|不填不启用Buff筛选", nameof(BuffFactory));
        schema.Choice<Enum_Buff.JudgeType>("buffJudgeType", "Buff筛选条件");
        schema.Whole("buffLevel", "Buff层数", "0");
        schema.Choice<Enum_Unit.Stance>("filterStance", "筛选站位");
        schema.Choice<Enum_Unit.Position>("filterPosition", "筛选位置");
        schema.Flag("isAimSelf", "以自己为目标", "false");
        schema.Whole("targetCount", "目标数量", "0");
    }
}
