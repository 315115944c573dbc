/// <summary>A group of buffs of which a holder has only one at a time. The group decides which one stays when another is added.</summary>
public class BuffTypeBase(BuffTypeBaseCA ca) : Product(ca)
{
    public new BuffTypeBaseCA ca => (BuffTypeBaseCA)base.ca;

    /// <summary>True if the new buff replaces the old one. The remaining buff may take over time and value from the other.</summary>
    public virtual bool Overlay(BuffSustain oldBuff, BuffSustain newBuff) => false;
}

/// <summary>The record of a group of buffs.</summary>
public class BuffTypeBaseCA : CABase
{
    [Heading("不同的Buff互相抵消层数，留下层数高的，不操作持续时间。", "lineA", For = BuffTypeFactory.Neutralize)]
    [Heading("相同Buff叠层，相互覆盖持续时间。", "lineB", For = BuffTypeFactory.Neutralize)]
    [Heading("互相覆盖，同时只存在一个，覆盖持续时间。", For = BuffTypeFactory.Overlay)]
    [Heading("不覆盖，所有Buff同时存在，不支持Buff类型检索", For = BuffTypeFactory.Coexist)]
    [Choice<Enum_Buff.OverlayTimeType>("覆盖持续时间类型")] public string overlayTimeType = nameof(Enum_Buff.OverlayTimeType.NotChange);
}
