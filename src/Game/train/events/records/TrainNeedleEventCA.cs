/// <summary>A pin at which the train stops.</summary>
public class TrainNeedleEventCA : TrainBaseEventCA
{
    public string needleName = "";
    public int needleDistance;

    /// <summary>The line runs the other way.</summary>
    public bool opposite;

    public FactoryOrder triggerOrder = new();
    public string triggerArgs = "";
}
