/// <summary>One picture of a floating number.</summary>
public class BattleTextBaseCA : CABase
{
    public string resStr = "";
    public double scale;
    public double width;
    public double height;
}
