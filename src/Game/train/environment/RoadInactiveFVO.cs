/// <summary>An effect that a stretch of the road doesn't have.</summary>
public class RoadInactiveFVO
{
    /// <summary>Its path below the map's "MapEffect".</summary>
    public string effectUrl = "";
}
