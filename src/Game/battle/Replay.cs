/// <summary>The record of a battle.</summary>
public class Replay
{
    /// <summary>The record as text.</summary>
    public string Serialize() => "";
}
