using Plume;

/// <summary>A slider ("Slider") that tells the panel's script of its changes, and can snap to certain values.</summary>
public class UISlider : UIBase
{
    public SliderType SliderType = SliderType.Normal;

    /// <summary>The slider was released and hasn't snapped to a stop yet.</summary>
    public bool IsUp;

    /// <summary>The stops, in rising order.</summary>
    public List<float> values = [];

    /// <summary>The duration of the movement to a stop in seconds.</summary>
    public float ScrollTime;

    private Slider? _slider;
    private Action<UISlider, float>? _sliderValueEvent;
    private Action<UISlider>? _sliderDownEvent;
    private Action<UISlider>? _sliderUpEvent;

    public Slider? slider { get { Init(); return _slider; } }

    public string SliderValueEvent => StringUtility.GetCurrTransformCallBackName(Owner, "Slider");
    public string SliderDownEvent => StringUtility.GetCurrTransformCallBackName(Owner, "SliderDown");
    public string SliderUpEvent => StringUtility.GetCurrTransformCallBackName(Owner, "SliderUp");

    protected override void InitPrivate()
    {
        base.InitPrivate();
        _slider = Owner.Get<Slider>();
        if (_slider is not null)
        {
            _slider.Changed += OnValue;
            _slider.Held += OnHeld;
        }
        IsUp = false;
    }

    // The press and release callbacks stay.
    public override void Clear()
    {
        base.Clear();
        _sliderValueEvent = null;
    }

    public void SetMinAndMaxValue(float min, float max, bool isWhole)
    {
        if (slider is null)
            return;
        (_slider!.Minimum, _slider.Maximum, _slider.IsWhole) = (min, max, isWhole);
        _slider.Value = _slider.Value;
    }

    public void SetSliderValue(float value)
    {
        if (slider is not null)
            _slider!.Value = value;
    }

    public void SetSliderEvent(Action<UISlider, float>? sliderEvent, Action<UISlider>? sliderDownEvent, Action<UISlider>? sliderUpEvent) =>
        (_sliderValueEvent, _sliderDownEvent, _sliderUpEvent) = (Guarded(sliderEvent), Guarded(sliderDownEvent), Guarded(sliderUpEvent));

    public void OnPointerDown(PointerState? eventData)
    {
        // The last release may still be moving it to a stop.
        if (_slider is not null)
            Tweens.Kill(_slider);
        _sliderDownEvent?.Invoke(this);
    }

    public void OnPointerUp(PointerState? eventData)
    {
        _sliderUpEvent?.Invoke(this);
        IsUp = true;
    }

    protected override void OnFrame()
    {
        if (!IsUp || SliderType != SliderType.Engine || _slider is null)
            return;
        IsUp = false;
        var above = values.FindIndex(stop => _slider.Value < stop);
        if (above >= 1)
            Tweens.Value(_slider.Value, values[above - 1], ScrollTime, value => _slider.Value = value, _slider);
    }

    private void OnHeld(bool isHeld)
    {
        if (isHeld)
            OnPointerDown(PointerEvents.Pointer);
        else
            OnPointerUp(PointerEvents.Pointer);
    }

    private void OnValue(float value) => _sliderValueEvent?.Invoke(this, value);
}
