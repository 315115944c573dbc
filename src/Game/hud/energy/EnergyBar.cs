/// <summary>The energy of the player's side: whole units, the exact amount behind them, and light when it is full.</summary>
public partial class EnergyBar : Component
{
    private static DataManager Data => Partner.Manager<DataManager>();
    private static EffectFactory Effects => Partner.Factory<EffectFactory>();

    /// <summary>How far the running light moves in a frame.</summary>
    public float highLightSpeed = 10;

    private Image _bar = null!;
    private Image _tween = null!;
    private float _barWidth;
    private SceneObject _highLight = null!;
    private float _highLightStartX;
    private float _highLightEndX;
    private bool _isHighLightActive;
    private SceneObject _aboveBarEffectLayer = null!;
    private SceneObject _barEffectLayer = null!;
    private ShownEffect _energyFullBarEffect;
    private ShownEffect _energyFullAboveEffect;
    private bool _isEnergyFullEffectShow;
    private int _lastCost;

    /// <summary>The width of one unit of energy.</summary>
    public float costWidth { get; private set; }

    private BattleConfigCA Rules => Data.battleConfig!.ca;

    public void Init(int initCost)
    {
        PlayPowerEffect();
        ClosePowerEffect();
        _lastCost = initCost;
        SetHighLightActive(true);
    }

    /// <summary>Flashes each unit that has just been filled.</summary>
    public void SetCost(int cost)
    {
        for (var unit = _lastCost; unit < cost; unit++)
            ShowEnergyUnitEffect(unit);
        _lastCost = cost;
    }

    public void SetEnergyTweenPercent(float percent) => _tween.FillAmount = percent;

    public void SetEnergyBarPercent(float percent)
    {
        _bar.FillAmount = percent;
        if (percent == 1)
            OpenPowerEffect();
        else if (percent < 1)
            ClosePowerEffect();
    }

    public void SetHighLightActive(bool isActive)
    {
        if (isActive == _isHighLightActive)
            return;
        _isHighLightActive = isActive;
        _highLight.LocalPosition = new(_highLightStartX, 0, 0);
        _highLight.SetActive(isActive);
    }

    /// <summary>Shows that the energy is full.</summary>
    public void OpenPowerEffect()
    {
        if (_isEnergyFullEffectShow)
            return;
        _isEnergyFullEffectShow = true;
        if (!Owner.Active)
            return;
        Effects.PlayOn(Rules.energyFullEffectShowId, _aboveBarEffectLayer);
        PlayPowerEffect();
        _energyFullBarEffect.Effect?.SetActive(true);
        _energyFullAboveEffect.Effect?.SetActive(true);
    }

    public void ClosePowerEffect()
    {
        _energyFullBarEffect.Effect?.SetActive(false);
        _energyFullAboveEffect.Effect?.SetActive(false);
        _isEnergyFullEffectShow = false;
    }

    /// <summary>Places an effect over the bar.</summary>
    public void AddEffect(EffectBase effect)
    {
        effect.SetParent(_aboveBarEffectLayer);
        effect.SetLocalPosition(0, 0, 0);
    }

    // Effects that don't loop have to be played anew each time.
    private void PlayPowerEffect()
    {
        if (_energyFullBarEffect.Effect is null)
            _energyFullBarEffect = new(Effects.PlayOn(Rules.energyFullBarEffectLoopId, _barEffectLayer));
        if (_energyFullAboveEffect.Effect is null)
            _energyFullAboveEffect = new(Effects.PlayOn(Rules.energyFullEffectLoopId, _aboveBarEffectLayer));
    }

    protected override void OnCreated()
    {
        _bar = Owner.Part<Image>("bar");
        _tween = Owner.Part<Image>("tween");
        _barWidth = _bar.Rect.Width;
        _highLight = Owner.Part("highLight");
        _highLightEndX = (_barWidth - (_highLight.Rect?.Width ?? 0)) / 2;
        _highLightStartX = -_highLightEndX;
        _highLight.SetActive(false);
        _aboveBarEffectLayer = Owner.Part("AboveBarEffect");
        _barEffectLayer = Owner.Part("BarEffect");
        BindUnits();
    }

    protected override void OnFrame()
    {
        if (!_isHighLightActive)
            return;
        var x = _highLight.LocalPosition.x + highLightSpeed;
        _highLight.LocalPosition = new(x > _highLightEndX ? _highLightStartX : x, 0, 0);
    }
}
