/// <summary>Shows an effect at the energy display.</summary>
public class BuffPowerEffect(BuffPowerEffectCA ca) : BuffSustain(ca)
{
    private Held<EffectBase> _effect;

    public new BuffPowerEffectCA ca => (BuffPowerEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        SetEffect(true);
        return 0;
    }

    public override void Update()
    {
        base.Update();
        if (_effect.Product is { isEnd: true })
            SetEffect(false);
    }

    public override void Overlay(BuffSustain buff)
    {
        base.Overlay(buff);
        SetEffect(false);
        SetEffect(true);
    }

    public override void OnEnd()
    {
        SetEffect(false);
        base.OnEnd();
    }

    private void SetEffect(bool isActive)
    {
        _effect.Recycle();
        if (!isActive || ca.effectId.id < 1 || Partner.ManagerOrNone<BattleUIManager>()?.battleUI is not { } hud)
            return;
        if (Partner.FactoryOrNone<EffectFactory>()?.Produce(owner?.GetViewExchangeEffect(ca.effectId.id) ?? ca.effectId.id) is not EffectBase effect)
            return;
        _effect = new(effect);
        effect.Excute();
        if (ca.isAbovePowerBar)
            hud.AddEnergyBarEffectTop(effect);
        else
            hud.AddEnergyBarEffect(effect);
    }
}

/// <summary>The record of an effect at the energy display.</summary>
public class BuffPowerEffectCA : BuffSustainCA
{
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();
    [Property("在能量条上方")] public bool isAbovePowerBar;
}
