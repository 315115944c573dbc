/// <summary>A buff whose attributes follow the level of another buff of its owner.</summary>
public class BuffEffectAmendment(BuffEffectAmendmentCA ca) : BuffSustain(ca, "BuffFixer")
{
    public new BuffEffectAmendmentCA ca => (BuffEffectAmendmentCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Follow();
        return 0;
    }

    public override void OverlayUseNew(BuffSustain buff)
    {
        base.OverlayUseNew(buff);
        Follow();
    }

    /// <summary>Starts again from the first level, without changing the attributes, which follow the other buff.</summary>
    public override void AddLevel(int levels) => SetLevel(1, false);

    /// <summary>Takes over the other buff's level. Beyond this buff's own maximum, only the attributes follow.</summary>
    public void AmendmetAttribute(int currentLevel)
    {
        if (!IsGone)
            OnLevelChangeAtt(currentLevel, _heldLevel);
    }

    private void Follow()
    {
        if (owner?.buffSystem.GetSpecifiedBuff(ca.targetBuffId.id) is { } followed)
            AmendmetAttribute(followed.Level);
    }
}

/// <summary>The record of attributes that follow another buff's level.</summary>
public class BuffEffectAmendmentCA : BuffSustainCA
{
    [Heading(" 效果修正 ")]
    [BuffOf("指定buff", BuffFactory.Group.Amendable)] public FactoryOrder targetBuffId = new();
}
