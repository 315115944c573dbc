namespace Game.Tests.battle;

public sealed class WeatherTests : BattleTest
{
    private const int Mist = 50000900;
    private const int Gale = 50000901;
    private const int Haze = 50000902;
    private const int Pool = 50000903;
    private const int Drizzle = 50000904;
    private const int Wet = 70000904;
    private const int Used = 70000905;

    private readonly List<string> _heard = [];
    private readonly WeatherManager _weather;

    public WeatherTests()
    {
        WriteLevel(delays: [0, 0]);
        WriteConfig("WeatherFactory",
            $"<item id='{Mist}' idCN='mist'><mod>只加BUFF</mod></item><item id='{Gale}' idCN='gale'><mod>雨</mod><rainLevel><_item><windForce>5</windForce></_item></rainLevel></item>"
            + $"<item id='{Haze}' idCN='haze'><mod>只加BUFF</mod><isSecond>True</isSecond></item><item id='{Pool}' idCN='pool'><mod>基础环境</mod><buffId>{Wet}</buffId><radiusSN>10000</radiusSN></item>"
            + $"<item id='{Drizzle}' idCN='drizzle'><mod>只加BUFF</mod><buffId>{Wet}</buffId></item>");
        WriteConfig("BuffFactory",
            $"<item id='{Wet}' idCN='wet'><mod>持续效果</mod><bForever>True</bForever></item>"
            + $"<item id='{Used}' idCN='used'><mod>天气抗性</mod><bForever>True</bForever><weatherId>{Drizzle}</weatherId></item>");
        Begin();
        StepTo(BattleControlManager.State.Fight);
        _weather = Partner.Manager<WeatherManager>();
        var events = Partner.Manager<EventManager>();
        events.AddListener(Enum_Event.WeatherChange, () => _heard.Add("change"));
        events.AddListener<int, bool>(Enum_Event.OnEnvTrigger, (id, isThere) => _heard.Add($"{id - Pool} {isThere}"));
    }

    [Fact]
    public void An_imposed_weather_gives_way_to_the_usual_one()
    {
        _weather.CreateWeather(Mist, 5, true);
        _weather.SetDefaultWeather(Mist, 5);
        _weather.ChangeWeather(Gale, 3, 4);
        Step(4);
        Assert.Equal((Gale, false), (_weather.GetCurWeatherId(), _weather.defaultWeatherRunning));
        _weather.ChangeWeather(Gale, 1, 2);
        Assert.Equal(["change"], _heard);
        Step(3);
        Assert.Equal((Mist, true, 2), (_weather.GetCurWeatherId(), _weather.defaultWeatherRunning, _heard.Count));
    }

    [Fact]
    public void A_weather_that_answers_the_return_of_the_usual_one_ends_as_well()
    {
        _weather.SetDefaultWeather(Mist, 5);
        Partner.Manager<EventManager>().AddListener(Enum_Event.WeatherChange, () =>
        {
            if (_weather.GetCurWeatherId() == Mist && _heard.Count == 2)
                _weather.ChangeWeather(Gale, 1, 5);
        });
        _weather.ChangeWeather(Gale, 1, 2);
        Step(3);
        Assert.Equal((Gale, false), (_weather.GetCurWeatherId(), _weather.defaultWeatherRunning));
        Step(6);
        Assert.Equal((Mist, true), (_weather.GetCurWeatherId(), _weather.defaultWeatherRunning));
    }

    [Fact]
    public void The_next_battle_has_none_of_the_last_ones_weather()
    {
        _weather.CreateWeather(Drizzle, 5, true);
        _weather.ChangeSecondWeather(Haze, 1, 900);
        CBus.Instance.Clear();
        Begin();
        Assert.Equal((-1, -1, true), (_weather.GetCurWeatherId(), _weather.GetCurSecondWeatherId(), _weather.defaultSecondWeatherRunning));
    }

    [Fact]
    public void A_second_weather_has_a_place_of_its_own()
    {
        _weather.CreateWeather(Mist, 5, true);
        _weather.ChangeSecondWeather(Haze, 1, 0);
        Assert.Equal((Mist, Haze), (_weather.GetCurWeatherId(), _weather.GetCurSecondWeatherId()));
        Step(1);
        Assert.Equal((Mist, -1), (_weather.GetCurWeatherId(), _weather.GetCurSecondWeatherId()));
    }

    [Fact]
    public void Zones_last_their_time_and_belong_to_their_wave()
    {
        var first = Spill(3);
        Spill(90);
        Assert.Equal(2, _weather.GetEnvCountByID(Pool));
        Step(4);
        Assert.Equal(2, _weather.envList.Count);
        Step(1);
        Assert.Equal((1, true), (_weather.envList.Count, first.isRecycled));
        _weather.envList[0].intervalIndex = 4;
        _weather.envList[0].durationIndex = 40;
        _weather.UpdateEnvAtOnce(Pool, 10);
        Assert.Equal((100, 10), (_weather.envList[0].durationIndex, _weather.envList[0].intervalAtOnce));
        Battle.ChangeState(BattleControlManager.State.FightEnd);
        Assert.Equal(0, _weather.GetEnvCountByID(Pool));
        StepTo(BattleControlManager.State.Fight);
        Assert.Empty(_weather.envList);
        Assert.Equal(["0 True", "0 True", "0 False", "0 False"], _heard);
    }

    [Fact]
    public void A_zone_that_answers_the_end_of_another_one_stays()
    {
        Spill(90);
        EnvironmentBase? answer = null;
        Partner.Manager<EventManager>().AddListener<int, bool>(Enum_Event.OnEnvTrigger, (_, isThere) => answer ??= isThere ? null : Spill(90));
        _weather.RemoveAllEnv();
        Assert.Equal([answer!], _weather.envList);
    }

    [Fact]
    public void Zones_of_an_earlier_wave_reach_nobody()
    {
        var unit = Partner.Manager<UnitManager>().CreateUnit(10000102, Enum_Unit.Side.Team1, 0, 0, 0, -1);
        foreach (var (wave, wet) in new[] { (0, 0), (1, 1) })
        {
            var zone = Spill(90);
            (zone.isToTeam1, zone.battleNO) = (true, wave);
            Step(3);
            Assert.Equal(wet, unit.buffSystem.GetBuffLevel(Wet));
        }
    }

    [Fact]
    public void Who_is_used_to_a_weather_is_spared_by_it()
    {
        var units = new[] { Enum_Unit.Side.Team1, Enum_Unit.Side.Team2 }.Select(side => Partner.Manager<UnitManager>().CreateUnit(10000102, side, 0, 0, 0, -1)).ToArray();
        units[0].AddBuff(Partner.Factory<BuffFactory>().Produce(Used, units[0], units[0].property.snapshot, null, units[0], default, false, 1, -1)!);
        _weather.CreateWeather(Drizzle, 5, true);
        Step(3);
        Assert.Equal([0, 1], units.Select(unit => unit.buffSystem.GetBuffLevel(Wet)));
    }

    private static void Step(int steps)
    {
        for (; steps > 0; steps--)
            OEF.Instance.Update();
    }

    private static EnvironmentBase Spill(int duration)
    {
        var zone = (EnvironmentBase)Partner.Factory<WeatherFactory>().Produce(Pool)!;
        zone.SetPosition(0, 0, 0);
        zone.Excute();
        zone.SetDuration(duration);
        return zone;
    }
}
