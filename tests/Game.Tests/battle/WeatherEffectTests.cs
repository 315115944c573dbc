namespace Game.Tests.battle;

/// <summary>What each weather of the line does to both sides, and that it stops with the weather.</summary>
public sealed class WeatherEffectTests : BattleTest
{
    protected override Replay.UnitInfo[] Fighters => [Replay.UnitInfo.Plain(10000001, 1, 0, 0)];

    [Theory]
    [InlineData("雨", "MakeDamageDownFire", 2000)]
    [InlineData("雾", "Cri", -1000)]
    [InlineData("沙尘暴", "MakeDamageDownPhysic", 2000)]
    [InlineData("雪", "Accelerate", -250000)]
    public void Each_weather_changes_one_number_of_everybody_while_it_lasts(string name, string number, long changeSN)
    {
        const int RealLevel = 20100001;
        Server.Start(Record(RealLevel, 7, Fighters), null);
        Replays.isReplay = false;
        StepTo(BattleControlManager.State.Fight);
        var weathers = Partner.Manager<WeatherManager>();
        weathers.SetDefaultWeather(0, 0);
        weathers.StopWeather();
        Step(100);
        var units = Partner.Manager<UnitManager>();
        List<Unit> all = [units.GetUnitList((int)Enum_Unit.SelfMask.Team1)[0], units.GetUnitList((int)Enum_Unit.SelfMask.Team2)[0]];
        // Nobody lands critical hits without having learnt to.
        all.ForEach(static unit => unit.property.SetAttributeBase(2000, "Cri", "Number"));
        var before = Numbers();
        var record = Partner.Factory<WeatherFactory>().GetCA<WeatherBaseCA>(name)!;
        Assert.NotEmpty(record.weatherDetailList[0].text);
        weathers.ChangeWeather(record.id, 1, 300);
        Step(200);
        Assert.Equal(before.Select(valueSN => valueSN + changeSN), Numbers());
        Step(200);
        Assert.Equal(before, Numbers());

        List<long> Numbers() => [.. all.Select(unit => unit.property.GetValueSN(number))];
    }

    private static void Step(int frames)
    {
        for (var frame = 0; frame < frames; frame++)
            OEF.Instance.Update();
    }
}
