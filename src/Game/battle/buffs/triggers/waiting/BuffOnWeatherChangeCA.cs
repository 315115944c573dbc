/// <summary>The record of a buff that comes and goes with a weather.</summary>
public class BuffOnWeatherChangeCA : BuffSustainCA
{
    public FactoryOrder weatherId = new();
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
