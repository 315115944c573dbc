public partial class HomeMain
{
    private const float Nearly = 0.00001f;

    private SceneObject? _configPanel, _sliderObject, _exit;
    private Slider? _slider;
    private Label? _sliderText, _roleScaleText, _bgScaleText, _bgHeightText, _cameraHeightText, _shakeText;
    private bool _isChangingRoleScale;

    public void ShakeSwitchClick()
    {
        _isShakeOpen = !_isShakeOpen;
        SetText(_shakeText, _isShakeOpen ? "震动：开" : "震动：关");
    }

    public void ChangeBGClick()
    {
        _bgIndex = (_bgIndex + 1) % bgList.Count;
        ResetPosition();
        RefreshBG();
        RefreshCamera();
    }

    public void ExitClick() => CBus.Instance.ChangeScene("Main");

    /// <summary>Opens or closes the panel. Opening it resets and pauses all characters.</summary>
    public void ConfigClick()
    {
        _isDrag = false;
        var isOpening = !_configPanel!.ActiveSelf;
        if (isOpening)
        {
            ResetPosition();
            RefreshCamera();
            _sliderObject?.SetActive(false);
            SetText(_roleScaleText, "角色" + roleScale);
            SetText(_bgScaleText, "背景" + bgScale);
        }
        _configPanel.SetActive(isOpening);
        _exit?.SetActive(!isOpening);
        foreach (var role in Roles)
            role.isPause = isOpening;
    }

    public void RScaleClick() => ShowSlider(true, roleScale);

    public void BGScaleClick() => ShowSlider(false, bgScale);

    public void ValueChange()
    {
        var value = MathF.Truncate((_slider!.Value + Nearly) * 100) / 100;
        if (_isChangingRoleScale)
            RValueChange(value);
        else
            BGValueChange(value);
    }

    public void RValueChange(float value)
    {
        roleScale = value;
        SetText(_roleScaleText, "角色" + value);
        SetText(_sliderText, value.ToString());
        RefreshRole();
    }

    public void BGValueChange(float value)
    {
        bgScale = value;
        SetText(_bgScaleText, "背景" + value);
        SetText(_sliderText, value.ToString());
        RefreshBG();
    }

    public void BGUp() => SetGround(_bgHeight + 0.1f);

    public void BGDown() => SetGround(_bgHeight - 0.1f);

    public void CameraUp() => SetCamera(_cameraHeight + 0.1f);

    public void CameraDown() => SetCamera(_cameraHeight - 0.1f);

    private void FindPanel()
    {
        _configPanel = World.Find("ConfigPanel");
        _sliderObject = _configPanel?.Find("Slider");
        _slider = _sliderObject?.Find("Slider")?.Get<Slider>();
        _sliderText = Text("Slider/Text");
        _roleScaleText = Text("RScale/Text");
        _bgScaleText = Text("BGScale/Text");
        _bgHeightText = Text("BGHeightControl/BGHeight");
        _cameraHeightText = Text("CameraControl/Height");
        _shakeText = Text("Shake/Text");
        _exit = World.Find("Exit");
        _configPanel?.SetActive(false);
    }

    private void SetGround(float height)
    {
        _bgHeight = Round(height);
        SetText(_bgHeightText, _bgHeight.ToString());
        RefreshBG();
    }

    private void SetCamera(float height)
    {
        _cameraHeight = Round(height);
        SetText(_cameraHeightText, _cameraHeight.ToString());
        RefreshCamera();
    }

    private void ShowSlider(bool isRole, float value)
    {
        _isChangingRoleScale = isRole;
        _sliderObject?.SetActive(true);
        SetText(_sliderText, value.ToString());
        if (_slider is not null)
            _slider.Value = value;
    }

    private Label? Text(string path) => _configPanel?.Find(path)?.Get<Label>();

    // Truncates to two decimals, with a tolerance for the rounding errors of sums of tenths.
    private static float Round(float value) => MathF.Truncate((value + MathF.CopySign(Nearly, value)) * 100) / 100;

    private static void SetText(Label? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }
}
