/// <summary>The effects that show from a level on.</summary>
public class BuffSustainLevelEffectFVO
{
    public int level;
    public FactoryOrder effectIdFirst = new();
    public FactoryOrder effectIdSecond = new();
    public FactoryOrder effectIdThird = new();

    /// <summary>The name of an <see cref="Enum_Buff.EffectPoint"/>.</summary>
    public string effectPointType = "";

    public double offsetX;
    public double offsetY;
}
