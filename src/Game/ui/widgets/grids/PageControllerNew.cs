namespace Plume;

/// <summary>A pager whose pages have three layers with a parallax effect.</summary>
public class PageControllerNew : PageController
{
    private static readonly float[] Shares = [0, 0.075f, 0.4f];

    public Curve frontCurve = new(new CurveKey(-1, 0.5f, 0, 0), new CurveKey(0, 1, 0, 0), new CurveKey(1, 0, 0, 0));
    public Curve middleCurve = new(new CurveKey(-1, 0.5f, 0, 0), new CurveKey(0, 1, 0, 0), new CurveKey(1, 0, 0, 0));
    public Curve backCurve = new(new CurveKey(-1, 0.5f, 0, 0), new CurveKey(0, 1, 0, 0), new CurveKey(1, 0, 0, 0));

    protected override void MoveLayers(SceneObject page, float distance)
    {
        var way = ScrollDirect == ScrollDirect.Horizontal ? distance : 0;
        for (var layer = 0; layer < Shares.Length && layer < page.ChildCount; layer++)
            page.Children[layer].LocalPosition = new(way * Shares[layer], 0, 0);
    }
}
