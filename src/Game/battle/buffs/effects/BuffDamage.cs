/// <summary>A hit or a heal.</summary>
public class BuffDamage : BuffBase
{
    public new BuffDamageCA ca = null!;
    public int level = 1;

    /// <summary>A periodic buff deals the hit.</summary>
    public bool isDotUpdate;

    public BuffDamage(BuffDamageCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffDamageCA)base.ca;
    }

    public override void InitParams()
    {
        // Puts back what a former use may have left, so a buff used again doesn't keep an old
        // level or count as periodic.
        base.InitParams();
        level = 1;
        isDotUpdate = false;
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var unit = (Unit)target;
        var isCrit = snapshot!.isCrit;
        // The crit flag is the snapshot's, the same one CalculateDamage reads, so the amount and
        // the flag agree.
        unit.HandleDamage(ca.type, CalculateDamage(unit), isSkill, isCrit, false, this, out _, out var isImmune, out var isEvade, true);
        OnEnd();
        // Tells the caller with -1 that the hit did not land; the buff has ended by then in either
        // case.
        return isImmune || isEvade ? -1 : 0;
    }

    /// <summary>What the hit would take from a unit.</summary>
    public long CalculateDamage(Unit unit)
    {
        var isCustom = ca.source == "CustomData";
        var valueSN = Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.source, SafeMath.safeNumberTime, snapshot!, isCustom, unit, owner);
        var constants = DataManager.Current.damageConfig?.ca.constantList;
        // The level multiplies the finished result, so level 3 deals three times the hit. Without
        // a config, or without a row for the unit's level, the constant falls back to
        // safeNumberTime.
        return Formula.CountDamageSN(
            ca.type, valueSN, ParamOr(ca.skillRateTag, ca.skillRateFactorSN), snapshot!.isCrit, snapshot, unit, 0, constants?.Get(unit.lv)?.constantSN ?? SafeMath.safeNumberTime, false, false) * level;
    }
}
