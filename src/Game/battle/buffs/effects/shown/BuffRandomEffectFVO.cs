/// <summary>One thing to see.</summary>
public class BuffRandomEffectFVO
{
    public FactoryOrder effectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
}
