namespace Plume;

/// <summary>The dungeons of one area, as scripts pass them.</summary>
public class DungeonData
{
    public int areaId;

    /// <summary>For each dungeon its record's "id", and "num", the number of visits.</summary>
    public Dictionary<string, Dictionary<string, int>> click = [];
}
