namespace Plume;

/// <summary>A piece of the road, as scripts hand it over.</summary>
public class PathInfo
{
    /// <summary>The template of its spline, in the folder "Path".</summary>
    public string name = "";

    /// <summary>The train goes from the spline's start to its end.</summary>
    public bool isForward;

    /// <summary>The place that it leads to.</summary>
    public int targetId;

    public int beginId;

    /// <summary>As long as the spline.</summary>
    public float length;

    public List<PathEvent>? events;
    public List<PathEvent>? needleEvents;
    public List<PathEvent>? box_events;
    public Dictionary<string, string>? click_level_events;
    public int lineId;

    /// <summary>How far a place on the spline is from the end that the train goes to.</summary>
    internal float Remaining(float position) => isForward ? length - position : position;

    internal SplineDirection Direction => isForward ? SplineDirection.Forward : SplineDirection.Backward;
}
