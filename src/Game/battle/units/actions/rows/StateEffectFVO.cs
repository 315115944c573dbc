/// <summary>What is seen from a frame of a state on.</summary>
public class StateEffectFVO
{
    public long triggerTime_SN;
    public int triggerFrame;
    public FactoryOrder effectId = new();
    public double offsetX;
    public double offsetY;
}
