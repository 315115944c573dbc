public partial class Unit
{
    public UnitView? view;

    /// <summary>The chosen skin, or -1 for the record's.</summary>
    public int skinId;

    public Enum_Unit.ViewStatus viewStatus;

    private int _hitEffectIndex;

    // Skins can replace bullets, so their record is needed in headless battles, too.
    private UnitViewCA? _viewCA;

    /// <summary>Replaces the unit's view. An id below 1 changes nothing.</summary>
    public UnitView? ChangeView(int viewId)
    {
        if (viewId < 1)
            return null;
        view?.Recycle();
        view = null;
        var factory = Partner.FactoryOrNone<UnitViewFactory>();
        _viewCA = factory?.GetCA<UnitViewCA>(viewId);
        if (_viewCA is null || Partner.ManagerOrNone<LayerManager>() is null)
            return null;
        view = (UnitView)factory!.Produce(viewId)!;
        view.Owner = this;
        view.SetHitPoint(ca.hitPointX_SN, ca.hitPointY_SN, 0);
        (view as UnitViewSkel)?.ResetSkelTime();
        ShowOutline();
        return view;
    }

    /// <summary>Shows the outline of the newest super armour that has one, or none.</summary>
    internal void ShowOutline()
    {
        if (view is not UnitViewSkel figure)
            return;
        BuffSuperArmorCA? line = null;
        foreach (var buff in All("SuperArmor"))
            if (buff is BuffSuperArmor { ca.enableOutline: true } armour)
                line = armour.ca;
        if (line is null)
            figure.SetOutlineColor(0, 0, 0, 0, 0);
        else
            figure.SetOutlineColor(line.lineColorRNormalized, line.lineColorGNormalized, line.lineColorBNormalized, (float)line.lineColorA, (float)line.outlineWidth);
    }

    public int GetViewId() => skinId > 0 ? skinId : ca.viewId.id;

    public void SetSkin(int id)
    {
        skinId = id;
        ChangeView(GetViewId());
    }

    /// <summary>The unit skin's replacement for an effect, or that effect itself.</summary>
    public int GetViewExchangeEffect(int effectId)
    {
        if (effectId > 0 && _viewCA is not null)
            foreach (var row in _viewCA.exchangeEffectList)
                if (row.effectId.id == effectId)
                    return row.changeEffectId.id;
        return effectId;
    }

    /// <summary>The unit skin's replacement for a bullet, or that bullet itself.</summary>
    public int GetViewExchangeBullet(int bulletId)
    {
        if (bulletId > 0 && _viewCA is not null)
            foreach (var row in _viewCA.exchangeBulletList)
                if (row.bulletId.id == bulletId)
                    return row.changeBulletId.id;
        return bulletId;
    }

    /// <summary>Sets the mark that the unit's view shows. A hit doesn't replace another mark.</summary>
    public void ChangeViewStatus(Enum_Unit.ViewStatus status)
    {
        if (status == Enum_Unit.ViewStatus.GetHit)
        {
            if (viewStatus != Enum_Unit.ViewStatus.Normal)
                return;
            _hitEffectIndex = GameSetting.Instance.hitEffectFrame;
        }
        viewStatus = status;
    }

    public virtual void UpdateViewStatus()
    {
        if (viewStatus == Enum_Unit.ViewStatus.GetHit && --_hitEffectIndex < 0)
            viewStatus = Enum_Unit.ViewStatus.Normal;
    }
}
