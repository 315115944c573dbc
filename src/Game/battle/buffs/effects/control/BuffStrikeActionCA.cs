/// <summary>The record of how a blow makes somebody flinch.</summary>
public class BuffStrikeActionCA : BuffBaseCA
{
    public string actionType = "";

    /// <summary>Cuts the flinching short after so many frames; below 1 it lasts as long as it is.</summary>
    public int stateFrameMax;
}
