public partial class LevelManager
{
    private const int OpeningWeatherLevel = 5;

    /// <summary>Gives the battle its own weather, or one of those that may come.</summary>
    public void CreateWeather()
    {
        var level = currentLevel!.ca;
        var weather = level.weatherId.id;
        var rate = level.weatherRateSN;
        List<int> candidates = [.. level.weatherList.Select(row => row.weatherId.id)];
        if (_replayManager.weatherList is { } given)
        {
            candidates = [.. given];
            if (_replayManager.weatherRateSN != -1)
                rate = _replayManager.weatherRateSN;
        }
        foreach (var forbidden in Enumerable.Reverse(bg?.ca.forbidWeatherList ?? []))
            candidates.Remove(forbidden.weatherId.id);
        if (candidates.Count > 0 && SafeMath.RandomSN() < rate)
        {
            weather = candidates[(int)(candidates.Count * SafeMath.RandomSN() / 10000)];
            _replayManager.SetReplayWeather(weather);
        }
        _weatherManager?.CreateWeather(weather, OpeningWeatherLevel, true);
        _weatherManager?.SetDefaultWeather(weather, OpeningWeatherLevel);
        CreateSecondWeather();
    }

    private void CreateSecondWeather()
    {
        if (_replayManager.secondWeatherList is not { } candidates || SafeMath.RandomSN() >= _replayManager.weatherSecondRateSN)
            return;
        var weather = candidates[(int)(_replayManager.secondWeatherCount * SafeMath.RandomSN() / 10000)];
        _weatherManager?.CreateWeather(weather, OpeningWeatherLevel, true);
        _weatherManager?.SetDefaultSecondWeather(weather, OpeningWeatherLevel);
        _replayManager.SetReplaySecondWeather(weather);
    }
}
