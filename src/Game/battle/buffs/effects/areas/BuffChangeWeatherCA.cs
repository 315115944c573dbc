/// <summary>The record of other weather.</summary>
public class BuffChangeWeatherCA : BuffBaseCA
{
    public FactoryOrder weatherId = new();
    public int weatherLv;
    public int durationFrame;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // Adds the new weather to what the base record already preloads.
        handler.AddId(weatherId);
    }
}
