/// <summary>One of the battle's two weathers, and its default.</summary>
internal sealed class WeatherLayer
{
    public WeatherBase? Weather { get; set; }

    /// <summary>The level's own weather, or null.</summary>
    public (int Id, int Level)? Default { get; set; }

    /// <summary>Whether the default weather is active, not an imposed one.</summary>
    public bool IsDefault { get; set; } = true;

    /// <summary>The frames until an imposed weather ends.</summary>
    public int FramesLeft { get; set; }

    public int FramesSinceBuff { get; set; }

    public void Reset()
    {
        Default = null;
        IsDefault = true;
        FramesLeft = FramesSinceBuff = 0;
    }
}
