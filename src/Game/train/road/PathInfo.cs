namespace Plume;

/// <summary>A piece of the road, as scripts pass it.</summary>
public class PathInfo
{
    /// <summary>The template of its spline, in the folder "Path".</summary>
    public string name = "";

    /// <summary>Whether the train runs from the spline's start to its end.</summary>
    public bool isForward;

    /// <summary>The place that it leads to.</summary>
    public int targetId;

    public int beginId;

    /// <summary>The length of the spline.</summary>
    public float length;

    public List<PathEvent>? events;
    public List<PathEvent>? needleEvents;
    public List<PathEvent>? box_events;
    public Dictionary<string, string>? click_level_events;
    public int lineId;

    /// <summary>The distance from a position on the spline to the end that the train runs to.</summary>
    internal float Remaining(float position) => isForward ? length - position : position;

    internal SplineDirection Direction => isForward ? SplineDirection.Forward : SplineDirection.Backward;
}
