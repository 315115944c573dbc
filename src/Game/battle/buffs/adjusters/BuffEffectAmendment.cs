/// <summary>A buff whose level, and with it its attributes, follows that of another buff of its owner.</summary>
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

    /// <summary>Does nothing: the level is the other buff's.</summary>
    public override void AddLevel(int levels) { }

    /// <summary>Takes over the other buff's level, which may be higher than this record allows.</summary>
    public void AmendmetAttribute(int currentLevel)
    {
        if (IsGone)
            return;
        levelMax = Math.Max(levelMax, currentLevel);
        SetLevel(currentLevel - Level, true);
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
