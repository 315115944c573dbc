/// <summary>The record of a dispel.</summary>
public class BuffDispelBaseCA : BuffBaseCA
{
    /// <summary>How many levels go.</summary>
    public int dispelTime;
}
