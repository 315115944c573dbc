/// <summary>The record of energy.</summary>
public class BuffAddEnergyCA : BuffBaseCA
{
    public long energySN;
}
