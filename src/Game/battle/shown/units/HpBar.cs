/// <summary>The small bar over a unit: hit points, the shield behind them and, for units that use it, energy.</summary>
public class HpBar : Component, ISetSortOrder, IResGCKey
{
    private static LayerManager? Sorting => Partner.ManagerOrNone<LayerManager>();
    private static ReplayManager? Replays => Partner.ManagerOrNone<ReplayManager>();
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private const float Height = 0.14f;
    private const string BarWhiteRes = "UI/Battle/Hpbar/Bar_White";
    private const string BackgroundRes = "UI/Battle/Hpbar/Bg";

    private SceneObject _shield = null!;
    private SceneObject _energy = null!;
    private SpriteRenderer _bar = null!;
    private SpriteRenderer _tween = null!;
    private SpriteRenderer _barShield = null!;
    private SpriteRenderer _tweenShield = null!;
    private SpriteRenderer _barEnergy = null!;
    private TrailingBar _hpTrail = null!;
    private TrailingBar _shieldTrail = null!;
    private TrailingBar _energyTrail = null!;
    private Enum_Unit.Side _side;
    private Vector3 _shieldPlace;
    private float _width;
    private float _hpPercent;
    private float _shieldPercent;
    private float _energyPercent;
    private bool _isUseEnergy;

    /// <summary>Where the camera sees the bar at the depth of numbers.</summary>
    internal Rect Place => Overhead.Project(Owner.Position - new Vector3(0, Height * Owner.LocalScale.y / 2, 0), Owner.LocalScale.x, Height * Owner.LocalScale.y);

    /// <summary>Resets the bar for another unit: full and hidden.</summary>
    public void Init()
    {
        // Runs again whenever the bar is used again.
        Sorting?.Remove(this, Enum_Effect.Enum_OrderType.Top);
        Sorting?.Add(this, Enum_Effect.Enum_OrderType.Top);
        SetEnergyActive(false);
        SetEnergyPercent(0, true, false);
        (_hpPercent, _shieldPercent) = (1, 0);
        Refresh(false);
    }

    public void SetName(string name) => Name = name;

    public void SetParent(SceneObject? parent) => Owner.SetParent(parent, keepWorld: false);

    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    /// <summary>Sets the position of the bar's centre in world coordinates.</summary>
    public void SetPosition(float x, float y, float z) => Owner.Position = new(x - 0.5f * Owner.LocalScale.x, y, z);

    /// <summary>Sets the colour for allies, enemies or neutral units.</summary>
    public void SetSide(Enum_Unit.Side side)
    {
        if (_side == side)
            return;
        _side = side;
        var setting = GameSetting.Instance;
        (_bar.Color, _tween.Color) = side == Enum_Unit.Side.Team3 ? (setting.hpBarColorNeutral, setting.hpTweenColorNeutral)
            : (int)side == Replays?.playerTeamNO ? (setting.hpBarColorAlly, setting.hpTweenColorAlly)
            : (setting.hpBarColorEnemy, setting.hpTweenColorEnemy);
        (_barShield.Color, _tweenShield.Color) = (setting.barColorShield, setting.tweenColorShield);
    }

    public void SetHpPercent(float percent, bool isForceRefresh, bool isNeedTween)
    {
        // Not even a forced refresh cuts the trailing bar short.
        if (percent == _hpPercent)
            return;
        _hpPercent = percent;
        Refresh(isNeedTween);
    }

    public void SetShieldPercent(float percent, bool isForceRefresh, bool isNeedTween)
    {
        if (percent == _shieldPercent && !isForceRefresh)
            return;
        _shieldPercent = percent;
        Refresh(isNeedTween);
    }

    public void SetEnergyPercent(float percent, bool isForceRefresh, bool isNeedTween)
    {
        if (percent == _energyPercent && !isForceRefresh)
            return;
        _energyPercent = percent;
        Fill(_barEnergy, percent);
        _energyTrail.Go(percent, isNeedTween);
    }

    public void SetEnergyActive(bool isActive)
    {
        if (_isUseEnergy == isActive)
            return;
        _isUseEnergy = isActive;
        _energy.SetActive(isActive);
        Refresh(true);
    }

    public void SetSortOrder(int order) { }

    public float GetPositionZ() => Owner.LocalPosition.z;

    protected override void OnCreated()
    {
        (_bar, _tween) = (Find("Hp/Bar"), Find("Hp/Tween"));
        (_barShield, _tweenShield) = (Find("Shield/Bar"), Find("Shield/Tween"));
        _barEnergy = Find("Energy/Bar");
        var tweenEnergy = Find("Energy/Tween");
        (_shield, _energy) = (_barShield.Owner.Parent!, _barEnergy.Owner.Parent!);
        Show(BarWhiteRes, _bar, _tween, _barShield, _tweenShield, _barEnergy, tweenEnergy);
        Show(BackgroundRes, Find("Bg"), Find("Energy/Bg"));
        (_width, _shieldPlace) = (_barShield.Size.x, _shield.LocalPosition);
        _hpTrail = new(share => Fill(_tween, share));
        _shieldTrail = new(share => Fill(_tweenShield, share));
        _energyTrail = new(share => Fill(tweenEnergy, share));
        _energy.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        Resources?.UnloadRes(BarWhiteRes, false, this);
        Resources?.UnloadRes(BackgroundRes, false, this);
        Sorting?.Remove(this, Enum_Effect.Enum_OrderType.Top);
        _hpTrail.Stop();
        _shieldTrail.Stop();
        _energyTrail.Stop();
    }

    private static void Fill(SpriteRenderer bar, float share) => bar.Owner.LocalScale = new(share, 1, 1);

    private SpriteRenderer Find(string path) => Owner.Find(path)!.Get<SpriteRenderer>()!;

    private void Show(string picture, params ReadOnlySpan<SpriteRenderer> renderers)
    {
        var sprite = Resources?.GetRes<Sprite>(picture, this);
        foreach (var renderer in renderers)
            renderer.Sprite = sprite;
    }

    // A full or an empty bar is hidden, unless it shows energy. The shield begins where the hit points end, with no pale gap between them.
    private void Refresh(bool isNeedTween)
    {
        var shares = BarShares.Of(_hpPercent, _shieldPercent);
        Fill(_bar, shares.Hp);
        _hpTrail.Go(shares.Hp, isNeedTween && _shieldPercent <= 0);
        _shield.LocalPosition = _shieldPlace + new Vector3(_width * shares.Hp, 0, 0);
        Fill(_barShield, shares.Shield);
        _shieldTrail.Limit(1 - _hpPercent);
        _shieldTrail.Go(shares.Shield, isNeedTween);
        SetActive(shares.Hp is > 0 and < 1 || _isUseEnergy);
    }
}
