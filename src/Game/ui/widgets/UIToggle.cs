namespace Plume;

/// <summary>A toggle ("Toggle") that tells the panel's script of its changes.</summary>
public class UIToggle : UIBase
{
    internal Action<UIToggle, bool>? _luaToggleClick;
    private Toggle? _toggle;

    public string ToggleEvent => StringUtility.GetCurrTransformCallBackName(Owner, "Toggle");

    public void SetToggleEvent(Action<UIToggle, bool>? callback) => _luaToggleClick = Guarded(callback);

    public bool IsOn()
    {
        Init();
        return _toggle!.IsOn;
    }

    public void SetIsOn(bool isOn)
    {
        Init();
        _toggle!.IsOn = isOn;
    }

    protected override void InitPrivate()
    {
        _toggle = Owner.Get<Toggle>();
        if (_toggle is not null)
            _toggle.Changed += OnChanged;
        base.InitPrivate();
    }

    public override void Clear()
    {
        base.Clear();
        if (_toggle is not null)
            _toggle.Changed -= OnChanged;
        _toggle = null;
    }

    private void OnChanged(bool isOn) => _luaToggleClick?.Invoke(this, isOn);
}
