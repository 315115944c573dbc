/// <summary>The record of a fixed target.</summary>
public class BuffAimTargetCA : BuffSustainCA
{
    /// <summary>Normal attacks need no way to the target.</summary>
    public bool isNANoRange;
}
