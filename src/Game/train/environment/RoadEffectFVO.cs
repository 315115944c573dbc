/// <summary>The colour that a group of effects has on a stretch of the road.</summary>
public class RoadEffectFVO
{
    /// <summary>Its path below the map's "MapEffect".</summary>
    public string parentName = "";

    public string colorStr = "";
    public string alphaStr = "";
    public float R, G, B, A;

    internal Color Color => new(R, G, B, A);

    internal void ReadColor()
    {
        var parts = TrainRoadMsgCA.Parts(colorStr);
        Read(parts[0], ref R);
        Read(parts.Length > 1 ? parts[1] : "", ref G);
        Read(parts.Length > 2 ? parts[2] : "", ref B);
        Read(alphaStr, ref A);
    }

    private static void Read(string text, ref float part)
    {
        if (float.TryParse(text, out var value))
            part = value / 255;
    }
}
