/// <summary>An effect that a buff or a bullet shows.</summary>
public class BuffEffectFVO
{
    public FactoryOrder effectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
}
