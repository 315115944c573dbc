namespace Stages;

/// <summary>The weathers of battles: a click chooses one, another click on it the next strength.</summary>
public sealed class WeatherStage : PanelStage
{
    private static readonly (int Id, string Icon)[] Weathers = [(50000001, "rain"), (50000002, "fog"), (50000003, "dust"), (50000004, "snow")];

    private WeatherBase? _weather;
    private int _chosen = -1;
    private int _level;

    protected override void OnCreated()
    {
        base.OnCreated();
        var camera = Camera.Main!;
        (camera.IsOrthographic, camera.FieldOfView, camera.Background) = (false, 30, Color.FromBits(0x2f5a3cff));
        (camera.Owner.Position, camera.Owner.EulerAngles) = (new(0, 5, -22), new(4, 0, 0));
        Board.LoadData();
        AddLand("scene/pinewatch_lit_far", 60, 16, -970);
        AddLand("scene/pinewatch_lit_middle", 30, 4.4f, -950);
        AddLand("scene/pinewatch_lit_near", 2, 0.1f, -930);
        var buttons = string.Concat(Weathers.Select((entry, index) =>
            $"<Object name='{index}'><Image sprite='ui/panel_plain' kind='Sliced' /><Button /><Object name='Icon' rect='center 72 72'><Image sprite='icons/{entry.Icon}' catchesPointer='false' /></Object></Object>"));
        foreach (var button in AddPanel($"<Object name='Buttons' rect='center bottom 0 40 480 110'><GridLayout cellSize='110 110' gap='12 12' columns='4' />{buttons}</Object>").GetAllBelow<Button>())
            button.Clicked += () => Choose(int.Parse(button.Owner.Name));
        Choose(0);
    }

    private static void AddLand(string picture, float distance, float height, int order)
    {
        var land = AddPicture(picture, 0, 0, order, (distance + 22) / 19.4f);
        land.Owner.Position = new(0, height, distance);
    }

    private void Choose(int index)
    {
        _level = index == _chosen ? _level % 5 + 1 : 3;
        if (index != _chosen)
        {
            _weather?.StopWeather();
            _weather = (WeatherBase)CBus.Instance.GetFactory(nameof(WeatherFactory))!.Produce(Weathers[index].Id)!;
            _weather.SetPostion(Camera.Main!.Owner.Position);
        }
        _weather!.SetLevel(_level, index == _chosen ? 60 : 0);
        if (index != _chosen)
            _weather.AccelarateDuration();
        _chosen = index;
    }
}
