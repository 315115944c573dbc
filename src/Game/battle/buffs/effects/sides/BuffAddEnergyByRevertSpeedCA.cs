/// <summary>The record of energy by frames.</summary>
public class BuffAddEnergyByRevertSpeedCA : BuffBaseCA
{
    public long rateSN;
}
