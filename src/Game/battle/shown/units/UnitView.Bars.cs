public abstract partial class UnitView
{
    private HpBar? _hpBar;
    private BossStatus? _bossStatus;
    private Vector3 _hpOffset;

    public virtual void UpdateHpBar()
    {
        if (_owner is not { } owner)
            return;
        if (owner.ca.isBoss && _battleControlManager.currentState == BattleControlManager.State.Fight)
            Hud?.battleUI?.bossStatus?.SetActive(true);
        if (_bossStatus is { } status)
            ShowBoss(status, owner, true);
        else if (!owner.ca.isBoss && Alive(_hpBar))
            ShowSmallBar(_hpBar, owner);
    }

    /// <summary>Shows or hides a boss's stagger bar.</summary>
    public void SetDelayBarActive(bool isActive) => _bossStatus?.SetEnergyBarActive(isActive);

    private static void ShowBoss(BossStatus status, Unit owner, bool isNeedTween)
    {
        status.SetHpPercent(SafeMath.SafeNumberToFloat(owner.property.GetHpPercentSN()), isNeedTween, false);
        status.SetShieldPercent(owner.CountShieldPercent(), isNeedTween, false);
        var usesEnergy = owner.controller is { ca.isUseEnergy: true };
        status.SetEnergyBarPercent(SafeMath.SafeNumberToFloat(usesEnergy ? owner.property.GetEnergyPercentSN() : owner.property.GetSteakBarPercentSN()), isNeedTween);
        if (usesEnergy)
            status.SetEnergyBarActive(true);
    }

    private static void ShowSmallBar(HpBar bar, Unit owner)
    {
        bar.SetHpPercent(SafeMath.SafeNumberToFloat(owner.property.GetHpPercentSN()), false, true);
        bar.SetShieldPercent(owner.CountShieldPercent(), false, true);
        var usesEnergy = owner.controller is { ca.isUseEnergy: true };
        bar.SetEnergyActive(usesEnergy);
        if (usesEnergy)
            bar.SetEnergyPercent(SafeMath.SafeNumberToFloat(owner.property.GetEnergyPercentSN()), false, true);
    }

    private void TakeBar(Unit owner)
    {
        if (!owner.ca.isBoss)
        {
            if (Alive(_hpBar))
            {
                _hpBar.SetName(owner.ca.name);
                ShowSmallBar(_hpBar, owner);
            }
            return;
        }
        _bossStatus = Hud?.battleUI?.bossStatus;
        if (_bossStatus is not { } status)
            return;
        status.SetName(owner.ca.name);
        status.SetEnergyBarActive(owner.property.energyBuff is not null);
        ShowBoss(status, owner, false);
    }

    private void ResetBar()
    {
        if (!Alive(_hpBar))
            return;
        _hpBar.SetActive(false);
        _hpBar.SetParent(Hud?.battleUI?.hpBarArea);
        _hpBar.Init();
    }

    private void PlaceBar(float x, float y, float z)
    {
        if (!Alive(_hpBar) || _owner is not { } owner)
            return;
        _hpBar.SetSide(owner.Side);
        var place = GameSetting.Instance.viewRotation * new Vector3(x + SafeMath.SafeNumberToFloat(owner.xOffset_SN), y + SafeMath.SafeNumberToFloat(owner.yOffset_SN), 0);
        _hpBar.SetPosition(place.x + _hpOffset.x, place.y + _hpOffset.y, _hpOffset.z + z);
    }

    // The panel is hidden when its boss dies, but not when the boss only changes its form.
    private void ReturnBar()
    {
        if (Alive(_hpBar))
            _hpBar.SetActive(false);
        if (!isPolymorph && _owner is { isAlive: false })
            _bossStatus?.SetActive(false);
        _bossStatus = null;
    }
}
