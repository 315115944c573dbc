/// <summary>One of the battle's two weathers, and the default that follows it.</summary>
internal sealed class WeatherLayer
{
    public WeatherBase? Weather { get; set; }

    /// <summary>The level's own weather, or none.</summary>
    public (int Id, int Level)? Default { get; set; }

    /// <summary>No imposed weather runs.</summary>
    public bool IsDefault { get; set; } = true;

    /// <summary>Frames until an imposed weather ends.</summary>
    public int FramesLeft { get; set; }

    public int FramesSinceBuff { get; set; }

    public void Reset()
    {
        Default = null;
        IsDefault = true;
        FramesLeft = FramesSinceBuff = 0;
    }
}
