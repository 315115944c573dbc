/// <summary>The record of a battle.</summary>
public class Replay
{
    /// <summary>A unit as the battle got it.</summary>
    public struct UnitInfo;

    /// <summary>The record as text.</summary>
    public string Serialize() => "";
}
