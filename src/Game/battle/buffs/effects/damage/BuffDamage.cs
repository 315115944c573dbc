/// <summary>A hit or a heal.</summary>
public partial class BuffDamage(BuffDamageCA ca) : BuffBase(ca)
{
    private const string Fixed = "FixedValue";

    /// <summary>A multiplier for the amount.</summary>
    public int level = 1;

    /// <summary>The hit comes from a periodic buff.</summary>
    public bool isDotUpdate;

    private readonly List<Unit> _sharers = [];
    private long _skillRate_SN;
    private bool _isCrit;
    private bool _isBlock;

    // The number of units that share the hit; 0 if it isn't shared.
    private int _injureToShareCount;

    public new BuffDamageCA ca => (BuffDamageCA)base.ca;

    private bool IsHeal => ca.type is "Heal" or "HitHeal" or "Recover";

    public override void InitParams()
    {
        base.InitParams();
        level = 1;
        _injureToShareCount = 0;
        isDotUpdate = false;
        _isBlock = false;
        _isCrit = ca.isMustCrit;
    }

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        if (snapshot is not null)
            snapshot.damageType = ca.type;
    }

    public override void CountSkillParam()
    {
        var rateSN = snapshot?.GetSkillParamSN(ca.skillRateTag) ?? -1;
        _skillRate_SN = rateSN < 1 ? ca.skillRateFactorSN : ca.skillMultTag ? SafeMath.Multiplication(ca.skillRateFactorSN, rateSN) : rateSN;
    }

    public void SetLevel(int level) => this.level = level;

    /// <summary>Divides this hit by the number of units that share it.</summary>
    public void SetInjureToShare(int count) => _injureToShareCount = count;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit)
            return 0;
        TakeRateOfSkill();
        var amountSN = CalculateDamage(unit);
        if (_injureToShareCount > 0)
            amountSN /= _injureToShareCount;
        else if (amountSN > 0 && Share(unit))
            return 0;
        if (amountSN >= SafeMath.safeNumberTime)
            amountSN = TakeOver(unit, amountSN);
        return Hit(unit, amountSN);
    }

    /// <summary>The damage that the hit deals to a unit; negative for a heal.</summary>
    public long CalculateDamage(Unit? victim)
    {
        if (victim is null)
            return 0;
        AdjustAttributes(victim);
        var baseSN = _skillRate_SN;
        if (ca.source == Fixed)
            _skillRate_SN = SafeMath.safeNumberTime;
        else
            baseSN = Formula.GetValueSN(ca.source, ca.customDataTag, SafeMath.safeNumberTime, snapshot!, victim, owner);
        var blockSN = Block(victim);
        _isCrit = !ca.banCrit && !isDotUpdate && (ca.isMustCrit || snapshot!.isCrit);
        snapshot!.isCrit = _isCrit;
        var constantSN = DataManager.Current.damageConfig?.ca.constantList.Get(victim.lv)?.constantSN ?? SafeMath.safeNumberTime;
        var amountSN = level * Formula.CountDamageSN(
            ca.type, baseSN, _skillRate_SN, _isCrit, snapshot, victim, blockSN, constantSN, ca.isStraightDamage, IsIgnoreDamageReduce(victim));
        return Cap(victim, OffsetNormalAttack(amountSN));
    }

    private bool IsIgnoreDamageReduce(Unit unit) => ca.type switch
    {
        "Physic" => Has(unit, "IgnorePhysicalReduce"),
        "Magic" => Has(unit, "IgnoreMagicReduce"),
        _ => false,
    };

    private static bool Has(Unit? unit, string effectType) => unit?.buffSystem.Holds(effectType) == true;

    private static BuffWalk All(Unit? unit, string effectType) => unit?.buffSystem.All(effectType) ?? default;

    // The multiplier may come from another skill of the player's unit.
    private void TakeRateOfSkill()
    {
        if (ca.skillSelect == "Default" || ca.skillRateTag == "" || OwningPlayer is not { } player)
            return;
        _skillRate_SN = player.RateOf(ca.skillSelect, ca.skillRateTag) ?? _skillRate_SN;
    }

    // Only the first hit of an action changes its attributes; later hits use the changed ones.
    private void AdjustAttributes(Unit victim)
    {
        foreach (BuffAdjustDamageAttributeBase adjuster in All(owner, "AdjustAttribute"))
            if (adjuster.ca.isAimSelfMakeDammage)
                adjuster.AdjustAttribute(this);
        foreach (BuffAdjustDamageAttributeBase adjuster in All(victim, "AdjustAttribute"))
            if (!adjuster.ca.isAimSelfMakeDammage)
                adjuster.AdjustAttribute(this);
        snapshot!.isAdjustOnlyOne = false;
    }

    private long Block(Unit victim)
    {
        if (Has(victim, "Stun") || isDotUpdate || IsHeal || ca.type == "Real")
            return 0;
        var blockSN = victim.property.GetValueSN("Block");
        if (blockSN < 1)
            return blockSN;
        _isBlock = SafeMath.CountProbability(victim.property.GetValueSN("BlockRate"), SafeMath.safeNumberTime);
        return _isBlock ? blockSN : 0;
    }

    private long OffsetNormalAttack(long amountSN)
    {
        if (isSkill || !Has(owner, "NAOffset"))
            return amountSN;
        long factorSN = SafeMath.safeNumberTime;
        foreach (BuffNAOffset offset in All(owner, "NAOffset"))
            factorSN += offset.naOffsetSN;
        return SafeMath.Multiplication(amountSN, factorSN);
    }

    private static long Cap(Unit victim, long amountSN)
    {
        foreach (BuffTSetMaxDamage cap in All(victim, "SetMaxDamage"))
            amountSN = Math.Min(amountSN, cap.GetValueSN());
        return amountSN;
    }
}

/// <summary>The record of a hit or a heal.</summary>
public class BuffDamageCA : BuffBaseCA
{
    [Choice<Enum_Buff.DamageType>("伤害类型")] public string type = nameof(Enum_Buff.DamageType.Magic);
    [Choice<Enum_Buff.DamageSource>("攻击来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("技能倍率系数")] public long skillRateFactorSN = 10000;
    [Property("调整倍率标签")] public string skillRateTag = "";

    /// <summary>The action's own multiplier is multiplied by the record's instead of replacing it.</summary>
    [Property("复合倍率")] public bool skillMultTag;

    [Choice<Enum_Buff.SkillSelect>("技能选择")] public string skillSelect = "Default";
    [Property("不显示伤害数值")] public bool isNotShowDamage;
    [Property("不记录数据")] public bool isNotRecord;
    [Property("禁暴击")] public bool banCrit;
    [Property("必暴击")] public bool isMustCrit;

    /// <summary>Ignores defence.</summary>
    [Property("直伤，不算防御")] public bool isStraightDamage;

    [Property("不会触发附加伤害")] public bool isNoAdditionalAttack;
    [Property("X每帧偏移")] public double shakeXPerFrame;
    [Property("半程帧数")] public int shakeDuration;

    /// <summary>The name under which the amount is stored for the action.</summary>
    [Property("设置自定义伤害属性")] public string setCustomValue = "";

    /// <summary>The effect that the unit shows where it is hit.</summary>
    [Reference<EffectFactory>("击中特效")] public FactoryOrder hitEffectId = new();

    [Property("开启击中闪烁")] public bool isHitSpakle = true;
}
