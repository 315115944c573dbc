using System.Globalization;
using System.Text;

/// <summary>The inputs of a battle besides its level, its seed and its crews. Replays omit them when they have their default values.</summary>
internal sealed record BattleInputs
{
    public int BackgroundId { get; init; } = -1;

    public int Difficulty { get; init; } = 1;

    public int EnemyLevelMin { get; init; }

    public int EnemyLevel { get; init; }

    /// <summary>The ids of possible weathers, separated by commas; null for those of the level.</summary>
    public string? Weathers { get; init; }

    public long WeatherRateSN { get; init; }

    public string? SecondWeathers { get; init; }

    public long SecondWeatherRateSN { get; init; }

    public int SecondWeatherCount { get; init; }

    /// <summary>The ids of the waves, separated by commas, if they were drawn beforehand.</summary>
    public string EnemyIds { get; init; } = "";

    public static string? Join(int[]? ids) => ids is null ? null : string.Join(',', ids);

    public static int[]? Split(string? ids) => ids?.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(id => int.Parse(id, CultureInfo.InvariantCulture)).ToArray();

    public static BattleInputs Read(ReplayReader fields) => new()
    {
        BackgroundId = fields.Whole(),
        Difficulty = fields.Whole(),
        EnemyLevelMin = fields.Whole(),
        EnemyLevel = fields.Whole(),
        Weathers = fields.List(),
        WeatherRateSN = fields.Long(),
        SecondWeathers = fields.List(),
        SecondWeatherRateSN = fields.Long(),
        SecondWeatherCount = fields.Whole(),
        EnemyIds = fields.Text(),
    };

    public void Write(StringBuilder text) => text
        .Append(CultureInfo.InvariantCulture, $"#{BackgroundId}#{Difficulty}#{EnemyLevelMin}#{EnemyLevel}")
        .Append(CultureInfo.InvariantCulture, $"#{Weathers ?? ReplayReader.NoList}#{WeatherRateSN}")
        .Append(CultureInfo.InvariantCulture, $"#{SecondWeathers ?? ReplayReader.NoList}#{SecondWeatherRateSN}#{SecondWeatherCount}#{EnemyIds}");
}
