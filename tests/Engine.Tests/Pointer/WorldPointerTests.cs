namespace Engine.Tests.Pointer;

public sealed class WorldPointerTests : EngineTest
{
    private static readonly Vector2 Middle = new(Screen.DesignWidth / 2f, Screen.DesignHeight / 2f);

    private readonly string _folder = Directory.CreateTempSubdirectory("pictures").FullName;
    private readonly Camera _camera;
    private readonly Sprite _lamp;

    public WorldPointerTests()
    {
        _camera = new SceneObject("Camera") { Position = new(0, 0, -10) }.Add<Camera>();
        // On the left a thing, on the right the light that it throws
        var pixels = Enumerable.Range(0, 100 * 100).SelectMany(static index => new byte[] { 0, 0, 0, index % 100 < 50 ? byte.MaxValue : (byte)100 });
        var path = Path.Combine(_folder, "art.asset");
        BundleFile.Write(path, [("lamp", "sprite", "1 0 0 0 0 0.5 0.5", Picture.Pack(100, 100, [.. pixels]))]);
        _lamp = Bundle.Open(path, "art.asset")!.Load<Sprite>("lamp")!;
    }

    public override void Dispose()
    {
        Bundle.UnloadAll();
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    /// <summary>A picture of 1 × 1 units.</summary>
    private SceneObject Add(string name, int order, float distance = 0, bool isTurned = false, bool isBox = false)
    {
        var made = new SceneObject(name) { Position = new(0, 0, distance), LocalScale = new(isTurned ? -1 : 1, 1, 1) };
        var picture = made.Add<SpriteRenderer>();
        (picture.Sprite, picture.SortingOrder) = (_lamp, order);
        made.Add<HitBox>().Size = isBox ? Vector3.One : default;
        return made;
    }

    private string Found(float beside = 0, float above = 0)
    {
        var hits = new List<SceneObject>();
        PointerEvents.FindAll((Vector2)_camera.WorldToScreen(new(beside, above, 0)), hits);
        return string.Join(" ", hits.Select(hit => hit.Name));
    }

    [Fact]
    public void What_is_seen_is_hit_and_not_what_only_reaches_there()
    {
        Add("front", 2, distance: 1);
        Add("back", 1, isTurned: true);
        Assert.Equal("front", Found(beside: -0.3f));
        Assert.Equal("back", Found(beside: 0.3f));
        Assert.Equal("", Found(above: 0.6f));
        _camera.LayerMask = 0;
        Assert.Equal("", Found());
    }

    [Fact]
    public void Boxes_of_a_size_of_their_own_come_after_pictures()
    {
        Add("near", 1, distance: -1, isBox: true);
        Add("front", 2, distance: 1, isBox: true);
        Add("picture", 0);
        Add("behind the camera", 3, distance: -12, isBox: true);
        Assert.Equal("picture front near", Found(beside: -0.3f));
        Assert.Equal("front near picture", Found(beside: 0.3f));
    }

    [Fact]
    public void A_picture_belongs_to_the_nearest_hit_box_above_it()
    {
        var figure = Add("figure", 0);
        var sign = Add("sign", 1);
        sign.SetParent(figure);
        Assert.Equal("sign figure", Found(beside: -0.3f));
        sign.Get<HitBox>()!.Enabled = false;
        Assert.Equal("figure", Found(beside: -0.3f));
    }

    [Fact]
    public void Events_reach_the_world_where_no_canvas_hides_it()
    {
        var told = new List<string>();
        var trigger = Add("thing", 0, isBox: true).Add<PointerTrigger>();
        trigger.Add(PointerKind.Click, pointer => told.Add(pointer.Hit!.Name));
        Hand.Click(Middle.x, Middle.y);
        Assert.Equal(["thing"], told);
        Assert.False(PointerEvents.IsOverCanvas);
        var canvas = new SceneObject("Canvas");
        canvas.Add<Engine.Canvas>();
        new SceneObject("Cover", canvas).Add<Image>();
        Hand.Click(Middle.x, Middle.y);
        Assert.Single(told);
        Assert.Equal("Cover thing", Found());
    }

    [Theory]
    [InlineData("walks on", 1)]
    [InlineData("is hidden", 0)]
    [InlineData("is covered", 0)]
    [InlineData("is left by the pointer", 0)]
    public void What_moves_away_under_a_click_was_clicked(string what, int expected)
    {
        var (thing, clicks) = (Add("thing", 0, isBox: true), 0);
        thing.Add<PointerTrigger>().Add(PointerKind.Click, _ => clicks++);
        Hand.MoveTo(Middle.x, Middle.y, true);
        if (what == "is covered")
        {
            var canvas = new SceneObject("Canvas");
            canvas.Add<Engine.Canvas>();
            new SceneObject("Cover", canvas).Add<Image>();
        }
        else if (what == "is hidden")
            thing.SetActive(false);
        else
            thing.Position += Vector3.Right * 5;
        Hand.MoveTo(Middle.x + (what == "is left by the pointer" ? 50 : 0), Middle.y, false);
        Assert.Equal(expected, clicks);
    }
}
