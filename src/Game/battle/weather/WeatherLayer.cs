/// <summary>One of the battle's two weathers, and what it goes back to.</summary>
internal sealed class WeatherLayer
{
    public WeatherBase? Weather { get; set; }

    /// <summary>The level's own weather, or none.</summary>
    public (int Id, int Level)? Default { get; set; }

    /// <summary>No imposed weather runs.</summary>
    public bool IsDefault { get; set; } = true;

    /// <summary>How long an imposed weather still stays.</summary>
    public int FramesLeft { get; set; }

    public int FramesSinceBuff { get; set; }

    public void Reset()
    {
        Default = null;
        IsDefault = true;
        FramesLeft = FramesSinceBuff = 0;
    }
}
