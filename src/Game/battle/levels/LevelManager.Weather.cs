public partial class LevelManager
{
    private const int OpeningWeatherLevel = 5;

    /// <summary>Creates the level's own weather, or a random one of the possible ones.</summary>
    public void CreateWeather()
    {
        var level = currentLevel!.ca;
        var weather = level.weatherId.id;
        var rate = level.weatherRateSN;
        List<int> candidates = [.. level.weatherList.Select(row => row.weatherId.id)];
        if (Replays.weatherList is { } given)
        {
            candidates = [.. given];
            if (Replays.weatherRateSN != -1)
                rate = Replays.weatherRateSN;
        }
        foreach (var forbidden in Enumerable.Reverse(bg?.ca.forbidWeatherList ?? []))
            candidates.Remove(forbidden.weatherId.id);
        if (candidates.Count > 0 && SafeMath.RandomSN() < rate)
        {
            weather = candidates[(int)(candidates.Count * SafeMath.RandomSN() / 10000)];
            Replays.SetReplayWeather(weather);
        }
        Weathers?.CreateWeather(weather, OpeningWeatherLevel, true);
        Weathers?.SetDefaultWeather(weather, OpeningWeatherLevel);
        CreateSecondWeather();
    }

    private void CreateSecondWeather()
    {
        if (Replays.secondWeatherList is not { } candidates || SafeMath.RandomSN() >= Replays.weatherSecondRateSN)
            return;
        var weather = candidates[(int)(Replays.secondWeatherCount * SafeMath.RandomSN() / 10000)];
        Weathers?.CreateWeather(weather, OpeningWeatherLevel, true);
        Weathers?.SetDefaultSecondWeather(weather, OpeningWeatherLevel);
        Replays.SetReplaySecondWeather(weather);
    }
}
