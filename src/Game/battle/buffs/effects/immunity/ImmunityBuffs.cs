/// <summary>Allies don't target its holder.</summary>
public class BuffImmuneAlly(BuffImmuneAllyCA ca) : UnitFlagBuff(ca)
{
    protected override ref bool Flag(Unit unit) => ref unit.isImmuneAlly;

    protected override bool IsBorn(UnitCA record) => record.isImmuneAlly;
}

/// <summary>The record of a buff that keeps allies from targeting its holder.</summary>
public class BuffImmuneAllyCA : BuffSustainCA;

/// <summary>Makes its holder immune to one buff.</summary>
public class BuffImmuneById(BuffImmuneByIdCA ca) : BuffSustain(ca, "ImmuneBuff")
{
    public new BuffImmuneByIdCA ca => (BuffImmuneByIdCA)base.ca;

    public bool Compare(BuffBase buff) => buff.ca.id == ca.buff.id;
}

/// <summary>The record of an immunity to one buff.</summary>
public class BuffImmuneByIdCA : BuffSustainCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buff = new();
}

/// <summary>Makes its holder immune to damage, and may give its owner a buff for each blocked hit.</summary>
public class BuffImmuneDamage(BuffImmuneDamageCA ca) : BuffSustain(ca, "ImmuneDamage")
{
    public new BuffImmuneDamageCA ca => (BuffImmuneDamageCA)base.ca;

    /// <summary>Whether a hit is blocked. Hits that this buff causes itself aren't.</summary>
    public bool TryImmuneDamage(BuffDamage buff)
    {
        if (buff.ca.id == ca.buff.id)
            return false;
        DoImmuneDamage(buff);
        if (ca.isImmuneOnlyOne)
            Dispel(levelMax, false);
        return true;
    }

    public virtual void DoImmuneDamage(BuffDamage buff) => AddBuff(buff);

    public void AddBuff(BuffDamage buff)
    {
        if (ca.buff.id < 1 || owner is null)
            return;
        if (ca.isFromSelf)
            Give(_buffFactory.Produce(
                ca.buff.id, buff.owner, buff.GetSnapshot(), buff.action, owner, buff.positionSN, buff.isSkill, buff.from, buff.fromUnitSID), owner);
        else
            AddNext(ca.buff.id, owner);
    }
}

/// <summary>The record of an immunity to damage.</summary>
public class BuffImmuneDamageCA : BuffSustainCA
{
    [Property("仅免疫一次")] public bool isImmuneOnlyOne;

    /// <summary>The buff uses the hit's owner and snapshot.</summary>
    [Property("Buff来源为自身")] public bool isFromSelf;

    [Reference<BuffFactory>("添加buff")] public FactoryOrder buff = new();
    [Property("显示免疫数字")] public bool isShowImmune = true;
}

/// <summary>Makes its holder immune to damage, and reacts only to hits of one record.</summary>
public class BuffImmuneDamageAddBuffById(BuffImmuneDamageAddBuffByIdCA ca) : BuffImmuneDamage(ca)
{
    public new BuffImmuneDamageAddBuffByIdCA ca => (BuffImmuneDamageAddBuffByIdCA)base.ca;

    public override void DoImmuneDamage(BuffDamage buff)
    {
        if (buff.ca.id == ca.specificBuff.id)
            AddBuff(buff);
    }
}

/// <summary>The record of a reaction to hits of one record.</summary>
public class BuffImmuneDamageAddBuffByIdCA : BuffImmuneDamageCA
{
    [Reference<BuffFactory>("指定伤害", "伤害")] public FactoryOrder specificBuff = new();
}

/// <summary>Makes its holder immune to all good or all bad buffs.</summary>
public class BuffImmuneEffect(BuffImmuneEffectCA ca, string effectType) : BuffSustain(ca, effectType)
{
    public BuffImmuneEffect(BuffImmuneEffectCA ca) : this(ca, "ImmuneEffect") { }

    public new BuffImmuneEffectCA ca => (BuffImmuneEffectCA)base.ca;
}

/// <summary>The record of an immunity to all good or all bad buffs.</summary>
public class BuffImmuneEffectCA : BuffSustainCA
{
    /// <summary>The name of an <see cref="Enum_Buff.BaseEffect"/>, or of an effect type.</summary>
    [Choice<Enum_Buff.BaseEffect>("免疫效果", For = BuffFactory.ImmuneToEffect)]
    [Choice<Enum_Buff.SpecialEffect>("特殊效果", For = BuffFactory.ImmuneToSpecialEffect)]
    public string immuneEffect = "";
}

/// <summary>Enemies don't target its holder.</summary>
public class BuffImmuneEnemy(BuffImmuneEnemyCA ca) : UnitFlagBuff(ca)
{
    protected override ref bool Flag(Unit unit) => ref unit.isImmuneEnemy;

    protected override bool IsBorn(UnitCA record) => record.isImmuneEnemy;
}

/// <summary>The record of a buff that keeps enemies from targeting its holder.</summary>
public class BuffImmuneEnemyCA : BuffSustainCA;

/// <summary>Blocks a hit that would kill its holder.</summary>
public class BuffImmuneLethalDamage(BuffImmuneLethalDamageCA ca) : BuffSustain(ca, "ImmuneLethalDamage")
{
    public new BuffImmuneLethalDamageCA ca => (BuffImmuneLethalDamageCA)base.ca;

    public void AddBuff()
    {
        if (ca.buff.id > 0)
            AddNext(ca.buff.id, target);
    }
}

/// <summary>The record of an immunity to lethal hits.</summary>
public class BuffImmuneLethalDamageCA : BuffSustainCA
{
    [Reference<BuffFactory>("执行buff")] public FactoryOrder buff = new();
    [Property("展示免疫伤害")] public bool isShowImmuneDamage = true;
}

/// <summary>Makes its holder immune to buffs of one effect type.</summary>
public class BuffImmuneSpecialEffect(BuffImmuneSpecialEffectCA ca) : BuffImmuneEffect(ca, "ImmuneSpecialEffect");

/// <summary>The record of an immunity to an effect type.</summary>
public class BuffImmuneSpecialEffectCA : BuffImmuneEffectCA;

/// <summary>Its holder evades hits.</summary>
public class BuffEvasion(BuffEvasionCA ca) : BuffSustain(ca, "Evasion");

/// <summary>The record of evasion.</summary>
public class BuffEvasionCA : BuffSustainCA;
