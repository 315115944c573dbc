namespace Plume;

/// <summary>Places of one area, as scripts hand them over.</summary>
public class ClickData
{
    public int areaId;

    /// <summary>The record of each place, both as texts.</summary>
    public Dictionary<string, string> click = [];
}
