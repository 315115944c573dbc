/// <summary>The record of what lets periodic buffs act faster.</summary>
public class BuffSpeedUpDotCA : BuffSustainCA
{
    public FactoryOrder buffFO = new();

    /// <summary>Frames between two times.</summary>
    public int intarval;
}
