namespace Plume;

/// <summary>Deep places of one area, as scripts hand them over.</summary>
public class DungeonData
{
    public int areaId;

    /// <summary>For each place its record's "id", and "num", how often the player was there.</summary>
    public Dictionary<string, Dictionary<string, int>> click = [];
}
