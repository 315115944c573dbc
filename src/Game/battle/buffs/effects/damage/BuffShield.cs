/// <summary>Absorbs damage to its holder.</summary>
public class BuffShield(BuffShieldCA ca) : BuffSustainWithValue(ca, "Shield")
{
    private const float InFront = 0.5f;

    public new BuffShieldCA ca => (BuffShieldCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit && unit.buffSystem.GetSpecialLink(effectType)?.count == 1)
            eventManager.Broadcast(Enum_Event.GetShield, unit);
        return 0;
    }

    /// <summary>Plays the effect of a hit on the shield.</summary>
    public void SetHitEffect()
    {
        if (ca.hitEffect.id < 1 || target is not Unit unit)
            return;
        var id = owner?.GetViewExchangeEffect(ca.hitEffect.id) ?? ca.hitEffect.id;
        if (Partner.FactoryOrNone<EffectFactory>()?.Produce(id) is not EffectBase effect)
            return;
        var hit = unit.GetHitPoint();
        var place = new PointSN(hit.x_SN, hit.y_SN + (effect.ca.isCountStateY ? unit.yOffset_SN : 0), hit.z_SN).ExchangeToVector3();
        effect.SetOwner(unit);
        effect.SetDirection(unit.direction);
        effect.SetLocalPosition(place.x, place.y, place.z - InFront);
        effect.Excute();
    }

    protected override long CountSEValueSNPrivate(long atkSN, long skillRateSN) => Formula.CountShield(atkSN, skillRateSN * Level, snapshot!);
}

/// <summary>The record of a shield.</summary>
public class BuffShieldCA : BuffSustainWithValueCA
{
    [Reference<EffectFactory>("护盾受击特效")] public FactoryOrder hitEffect = new();
}
