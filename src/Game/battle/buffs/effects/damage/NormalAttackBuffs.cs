/// <summary>Changes the damage of its holder's normal attacks.</summary>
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

/// <summary>The record of a change to the damage of normal attacks.</summary>
public class BuffNAOffsetCA : BuffSustainCA
{
    [Property("伤害修正加法")] public long valueSN;
    [Property("伤害修正Tag")] public string valueTag = "";
}

/// <summary>Gives a buff to the targets of its holder's normal attacks.</summary>
public class BuffNormalAttackAddHitBuff(BuffNormalAttackAddHitBuffCA ca) : BuffSustain(ca, "NormalAttackAddHitBuff")
{
    public new BuffNormalAttackAddHitBuffCA ca => (BuffNormalAttackAddHitBuffCA)base.ca;
}

/// <summary>The record of a buff for the targets of normal attacks.</summary>
public class BuffNormalAttackAddHitBuffCA : BuffSustainCA
{
    [Reference<BuffFactory>("buff树")] public FactoryOrder buffTreeId = new();
    [Property("伤害后添加")] public bool isDamage;
    [Property("治疗后添加")] public bool isHeal;
}

/// <summary>Adds follow-up attacks to its holder's attacks.</summary>
public class BuffAdditionalAttack(BuffAdditionalAttackCA ca) : BuffSustain(ca, "ExtraAttack")
{
    public new BuffAdditionalAttackCA ca => (BuffAdditionalAttackCA)base.ca;

    // The unit stores the attacks by the skill that gave the buff, and the new buff may come from another one.
    public override void OverlayUseNew(BuffSustain buff)
    {
        var values = (target as Unit)?.property.snapshot;
        ChangeAttacks(values, false);
        base.OverlayUseNew(buff);
        ChangeAttacks(values, true);
    }

    /// <summary>Adds the attacks to a unit's attributes, or removes them.</summary>
    internal void ChangeAttacks(Snapshot? values, bool isAdded)
    {
        foreach (var row in ca.additionalBuffList)
            if (isAdded)
                values?.AddAdditionalBuffID(row.additionalBuffId.id, snapshot!.skillId, snapshot.skillLv);
            else
                values?.RemoveAdditionalBuffID(row.additionalBuffId.id, snapshot!.skillId, snapshot.skillLv);
    }
}

/// <summary>The record of additional attacks.</summary>
public class BuffAdditionalAttackCA : BuffSustainCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowAdditionalBuffDetail))]
    [Property("附加buff列表", Columns = "additionalBuffId")] public List<BuffAdditionalAttackFVO> additionalBuffList = [];
}

/// <summary>An additional attack.</summary>
public class BuffAdditionalAttackFVO
{
    [Reference<BuffFactory>("附加buff", "BUFF树")] public FactoryOrder additionalBuffId = new();
}
