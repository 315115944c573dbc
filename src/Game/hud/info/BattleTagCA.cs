/// <summary>The record of how a buff's name rises over a unit.</summary>
public class BattleTagCA : CABase
{
    public string resStr = "";
    public int fadeInFrame;
    public int keepFrame;
    public int fadeOutFrame;
    public double fadeInDistance;
    public double fadeOutDistance;
}
