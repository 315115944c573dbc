/// <summary>Shows an effect at the energy display.</summary>
public class BuffPowerEffect(BuffPowerEffectCA ca) : BuffSustain(ca)
{
    private EffectBase? _effect;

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
        if (_effect is { isEnd: true })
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
        _effect?.Recycle();
        _effect = null;
        if (!isActive || ca.effectId.id < 1 || Partner.ManagerOrNone<BattleUIManager>()?.battleUI is not { } hud)
            return;
        _effect = Partner.FactoryOrNone<EffectFactory>()?.Produce(owner?.GetViewExchangeEffect(ca.effectId.id) ?? ca.effectId.id) as EffectBase;
        if (_effect is null)
            return;
        _effect.Excute();
        if (ca.isAbovePowerBar)
            hud.AddEnergyBarEffectTop(_effect);
        else
            hud.AddEnergyBarEffect(_effect);
    }
}

/// <summary>The record of an effect at the energy display.</summary>
public class BuffPowerEffectCA : BuffSustainCA
{
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();
    [Property("在能量条上方")] public bool isAbovePowerBar;
}
