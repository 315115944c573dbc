/// <summary>A group of buffs of which a holder has one at a time. The group decides who stays when another one comes.</summary>
public class BuffTypeBase(BuffTypeBaseCA ca) : Product(ca)
{
    public new BuffTypeBaseCA ca => (BuffTypeBaseCA)base.ca;

    /// <summary>True when the old buff has to go, false when the new one has. Either may take something over first.</summary>
    public virtual bool Overlay(BuffSustain oldBuff, BuffSustain newBuff) => false;
}

/// <summary>The record of a group of buffs.</summary>
public class BuffTypeBaseCA : CABase
{
    [Choice<Enum_Buff.OverlayTimeType>("覆盖持续时间类型")] public string overlayTimeType = nameof(Enum_Buff.OverlayTimeType.NotChange);
}
