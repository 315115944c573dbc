using Plume;

/// <summary>The weather on the battle's screen: a picture, and a button that shows what the weather does.</summary>
public class BattleUIWeather
{
    private readonly UIImg?[] _effects = new UIImg?[4];
    private SceneObject? _weather;
    private UIImg? _icon;
    private UIGroup? _introduction;
    private bool _showWeatherDetail;

    /// <summary>Scripts that guide the player may lock the button.</summary>
    public bool isActiveWeatherBtn;

    public WeatherBaseCA? caNormal;
    public WeatherBaseCA? caSecond;

    /// <summary>Finds the widgets of a screen; a screen without them shows no weather.</summary>
    public void Init(SceneObject? weatherUI)
    {
        _showWeatherDetail = false;
        if (weatherUI is null)
            return;
        _weather = weatherUI;
        _icon = weatherUI.Find("Icon")?.Get<UIImg>();
        weatherUI.Find("Dianji")?.Get<UIBtn>()?.SetClickFunction((_, _) => SwitchDetails());
        _introduction = weatherUI.Find("Introduce")?.Get<UIGroup>();
        for (var row = 0; _introduction is not null && row < _effects.Length; row++)
            _effects[row] = ChildOf<UIImg>(_introduction.Owner, row);
        SetWeatherUIActive(false);
        isActiveWeatherBtn = true;
    }

    public void SetWeatherUIDetails(WeatherBaseCA? ca, bool isNormal)
    {
        if (isNormal)
            caNormal = ca;
        else
            caSecond = ca;
        RefreshWeatherUIDetails();
    }

    public void RefreshWeatherUIDetails()
    {
        if ((caNormal ?? caSecond) is not { } only)
        {
            SetWeatherUIActive(false);
            return;
        }
        SetWeatherUIActive(true);
        _icon?.SetSprite(caNormal is not null && caSecond is not null
            ? $"{DataManager.Current.battleConfig!.ca.combinedWeatherIconPath}{caNormal.combinePath}_{caSecond.combinePath}"
            : only.iconResUrl);
        List<WeatherDescriptionFVO> rows = [.. caNormal?.weatherDetailList ?? [], .. caSecond?.weatherDetailList ?? []];
        for (var row = 0; row < _effects.Length; row++)
            Show(_effects[row], row < rows.Count ? rows[row] : null);
    }

    public void SetWeatherUIActive(bool isActive)
    {
        if (Alive(_weather))
            _weather.SetActive(isActive);
    }

    /// <summary>Fits the widget to the shape of the screen.</summary>
    public void SetScale()
    {
        if (!Alive(_weather))
            return;
        var setting = GameSetting.Instance;
        var larger = Math.Max(setting.screenWidthRate, setting.screenHeightRate);
        var place = _weather.LocalPosition;
        _weather.LocalPosition = new(place.x * setting.screenWidthRate, place.y * setting.screenHeightRate, place.z);
        _weather.LocalScale = new(larger, larger, _weather.LocalScale.z);
    }

    public void Destroy()
    {
        _weather = null;
        _icon = null;
        _introduction = null;
        Array.Clear(_effects);
        caNormal = caSecond = null;
    }

    private void SwitchDetails()
    {
        if (!isActiveWeatherBtn)
            return;
        _showWeatherDetail = !_showWeatherDetail;
        _introduction?.SetActive(_showWeatherDetail);
    }

    private static void Show(UIImg? widget, WeatherDescriptionFVO? row)
    {
        if (widget is null)
            return;
        widget.SetActive(row is not null);
        if (row is null)
            return;
        ChildOf<UIImg>(widget.Owner, 0)?.SetSprite(row.resUrl);
        ChildOf<UITxt>(widget.Owner, 1)?.SetText(row.text);
    }

    private static T? ChildOf<T>(SceneObject parent, int index) where T : Component => parent.Child(index)?.Get<T>();
}
