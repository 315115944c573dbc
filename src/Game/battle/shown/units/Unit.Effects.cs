public partial class Unit
{
    private readonly List<EffectBase> _bindEffect = [];
    private readonly List<EffectBase> _bindUnitEffect = [];
    private readonly List<BulletLaser> _bindLaser = [];
    private RoleShakeEffect? _roleShakeEffect;

    /// <summary>Shows an effect at the unit until its action ends.</summary>
    public void AddBindEffect(int effectId)
    {
        if (effectId < 1 || Partner.FactoryOrNone<EffectFactory>()?.Produce(effectId) is not EffectBase effect)
            return;
        effect.SetOwner(this);
        effect.SetDirection(direction);
        var liftSN = effect.ca.isCountStateY ? yOffset_SN : 0;
        effect.SetLocalPosition(SafeMath.SafeNumberToFloat(x_SN), SafeMath.SafeNumberToFloat(y_SN + liftSN), SafeMath.SafeNumberToFloat(z_SN));
        effect.Excute();
        // Effects whose record binds them to the action are already bound by SetOwner.
        if (!effect.isRecycled && !_bindEffect.Contains(effect))
            _bindEffect.Add(effect);
    }

    public void AddBindEffect(EffectBase effect) => _bindEffect.Add(effect);

    public void RemoveBindEffect(EffectBase effect) => _bindEffect.Remove(effect);

    public void RemoveAllBindEffect() => RecycleAll(_bindEffect);

    /// <summary>Binds an effect to the unit until it is recycled.</summary>
    public void AddBindUnitEffect(EffectBase effect) => _bindUnitEffect.Add(effect);

    public void RemoveBindUnitEffect(EffectBase effect) => _bindUnitEffect.Remove(effect);

    public void RemoveAllBindUnitEffect() => RecycleAll(_bindUnitEffect);

    public void AddBindBulletLaser(BulletLaser laser) => _bindLaser.Add(laser);

    public void RemoveBindBulletLaser(BulletLaser laser) => _bindLaser.Remove(laser);

    public void RemoveBulletLaser() => RecycleAll(_bindLaser);

    /// <summary>Replaces the running shake, unless that is at least as strong and has the same direction.</summary>
    public void AddRoleShakeEffect(RoleShakeEffect effect)
    {
        if (_roleShakeEffect is { } running && running.direction == effect.direction && running.xPerFrame >= effect.xPerFrame)
        {
            effect.Recycle();
            return;
        }
        RemoveRoleShakeEffect(null);
        _roleShakeEffect = effect;
        effect.SetOwner(this);
    }

    /// <summary>Ends the given shake if it is running, or any if it is null.</summary>
    public void RemoveRoleShakeEffect(RoleShakeEffect? effect)
    {
        if (_roleShakeEffect is not { } running || effect is not null && effect != running)
            return;
        _roleShakeEffect = null;
        running.Recycle();
    }

    /// <summary>The view's horizontal offset because of a hit.</summary>
    public float GetRoleShakeOffSet() => _roleShakeEffect?.xOffSet ?? 0;

    // Recycling a product may remove it from the list.
    internal static void RecycleAll<T>(List<T> list) where T : Product
    {
        while (list.Count > 0)
        {
            var last = list[^1];
            last.Recycle();
            if (list.Count > 0 && list[^1] == last)
                list.RemoveAt(list.Count - 1);
        }
    }

    private void ReleaseActionPresentation()
    {
        RemoveAllBindEffect();
        RemoveAllBindSound();
        RemoveBulletLaser();
    }

    private void ReleasePresentation()
    {
        RemoveRoleShakeEffect(null);
        RemoveAllBindUnitEffect();
        ReleaseActionPresentation();
    }

    private void ShowBlock()
    {
        if (!_isAddBlockEffect)
            return;
        AddBindEffect(BattleConfig.blockEffectId.id);
        _isAddBlockEffect = false;
    }
}
