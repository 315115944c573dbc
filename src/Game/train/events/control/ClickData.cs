namespace Plume;

/// <summary>The places of one area, as scripts pass them.</summary>
public class ClickData
{
    public int areaId;

    /// <summary>The record id of each place by its key, both as text.</summary>
    public Dictionary<string, string> click = [];
}
