/// <summary>Makes its holder's normal attacks stronger or weaker.</summary>
public class BuffNAOffset(BuffNAOffsetCA ca) : BuffSustain(ca, "NAOffset")
{
    public new BuffNAOffsetCA ca => (BuffNAOffsetCA)base.ca;

    public long naOffsetSN { get; private set; }

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        naOffsetSN = ParamOr(ca.valueTag, ca.valueSN);
    }
}

/// <summary>The record of stronger or weaker normal attacks.</summary>
public class BuffNAOffsetCA : BuffSustainCA
{
    public long valueSN;
    public string valueTag = "";
}

/// <summary>Adds a buff to what normal attacks hit.</summary>
public class BuffNormalAttackAddHitBuff(BuffNormalAttackAddHitBuffCA ca) : BuffSustain(ca, "NormalAttackAddHitBuff")
{
    public new BuffNormalAttackAddHitBuffCA ca => (BuffNormalAttackAddHitBuffCA)base.ca;
}

/// <summary>The record of what normal attacks bring with them.</summary>
public class BuffNormalAttackAddHitBuffCA : BuffSustainCA
{
    public FactoryOrder buffTreeId = new();
    public bool isDamage;
    public bool isHeal;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffTreeId);
    }
}

/// <summary>Adds blows to those of its holder.</summary>
public class BuffAdditionalAttack(BuffAdditionalAttackCA ca) : BuffSustain(ca, "ExtraAttack")
{
    public new BuffAdditionalAttackCA ca => (BuffAdditionalAttackCA)base.ca;
}

/// <summary>The record of additional blows.</summary>
public class BuffAdditionalAttackCA : BuffSustainCA
{
    public List<BuffAdditionalAttackFVO> additionalBuffList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in additionalBuffList)
            handler.AddId(row.additionalBuffId);
    }
}

/// <summary>An additional blow.</summary>
public class BuffAdditionalAttackFVO
{
    public FactoryOrder additionalBuffId = new();
}
