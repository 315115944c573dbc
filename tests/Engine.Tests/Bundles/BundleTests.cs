using System.Text;

namespace Engine.Tests.Bundles;

public class BundleTests : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("bundles").FullName;

    public override void Dispose()
    {
        Bundle.UnloadAll();
        Picture.Density = 1;
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    private string Write(string name, string? key = null, params (string, string, string, byte[])[] assets)
    {
        BundleFile.Write(Path.Combine(_folder, name), assets, key);
        return Path.Combine(_folder, name);
    }

    private string WritePictures() => Write("ui.asset", null,
        ("uiAtlas", "atlas", "Lamp 0 0 1 2 1 1 0 0 0 0.5 0.5\nDoor 1 0 1 2 1 0 0 0 0 0 2", Picture.Pack(2, 2, new byte[16])),
        ("uiAtlas", "atlas@2", "Lamp 0 0 2 4 2 2 0 0 0 0.5 0.5", Picture.Pack(4, 4, new byte[64])),
        ("lamp", "piece", "uiatlas", []),
        ("far", "sprite", "1 0 0 0 0 0.5 0.5", Picture.Pack(1, 2, [1, 2, 3, 4, 5, 6, 7, 8])));

    private static void RunUntil(Func<bool> done)
    {
        for (var frame = 0; !done(); frame++)
        {
            Assert.True(frame < 2000, "It takes too long.");
            Thread.Sleep(1);
            GameLoop.Frame(Clock.Step);
        }
    }

    [Fact]
    public void Assets_are_found_by_name_and_type_and_go_with_their_bundle()
    {
        var path = Write("mixed.asset", null, ("Note", "text", "", "hello"u8.ToArray()), ("note", "material", "note.mat", "shader Glow\nadditive\n_Width 2\n_Tint #ff0000"u8.ToArray()));
        var bundle = Bundle.Open(path, "mixed.asset")!;
        Assert.Same(bundle, Bundle.Open(path, "MIXED.asset"));
        var text = bundle.Load<TextAsset>("NOTE")!;
        Assert.Equal("hello", text.Text);
        Assert.Same(text, bundle.Load<TextAsset>("note"));
        var material = bundle.Load<Material>("note")!;
        Assert.Equal(("Glow", true, 2f, new Color(1, 0, 0)), (material.Shader, material.IsAdditive, material.Values.GetFloat("_Width"), material.Values.GetColor("_Tint")));
        Assert.Null(bundle.Load<Sprite>("note"));
        bundle.Unload();
        Assert.False(Alive(text));
        Assert.Null(bundle.Load<TextAsset>("note"));
        Assert.NotSame(bundle, Bundle.Open(path, "mixed.asset"));
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    public void A_run_loads_pictures_of_one_density(int density, float width)
    {
        Picture.Density = density;
        var bundle = Bundle.Open(WritePictures(), "ui.asset")!;
        var lamp = bundle.Load<Sprite>("lamp")!;
        Assert.Same(bundle.Load<SpriteAtlas>("uiAtlas")!.Get("LAMP"), lamp);
        Assert.Equal((width, width, new Vector2(1, 2)), (lamp.Area.width, lamp.Border.x, lamp.Size));
        // This picture exists in one density only.
        var far = bundle.Load<Sprite>("far")!;
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8], bundle.Load<Texture>("far")!.Pixels.ToArray());
        bundle.Unload();
        Assert.False(Alive(lamp.Texture) || Alive(far.Texture) || lamp.IsUsable);
    }

    [Fact]
    public void A_template_finds_what_it_names_in_other_bundles()
    {
        ComponentTypes.Register(typeof(Templates.Lantern).Assembly);
        WritePictures();
        var path = Write("post.asset", null, ("post", "template", "ui/post.xml\nui/lamp|ui.asset", "<Object><Lantern picture='ui/lamp' /></Object>"u8.ToArray()));
        var loading = Bundle.Open(path, "post.asset")!.LoadInSteps("post", typeof(Template));
        Assert.False(loading.IsDone);
        RunUntil(() => loading.IsDone);
        Assert.Same(Bundle.Get("ui.asset")!.Load<Sprite>("lamp"), ((Template)loading.Asset!).Instantiate().Get<Templates.Lantern>()!.Picture);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Opening_and_loading_in_steps_can_be_hurried()
    {
        var path = WritePictures();
        var slow = Bundle.OpenInSteps(path, "ui.asset");
        var hurried = Bundle.OpenInSteps(path, "ui.asset");
        Assert.False(hurried.IsDone);
        var bundle = hurried.Bundle!;
        Assert.True(hurried.IsDone);
        RunUntil(() => slow.IsDone);
        Assert.Same(bundle, slow.Bundle);
        var (first, second) = (bundle.LoadInSteps("far"), bundle.LoadInSteps("far", typeof(Sprite)));
        var far = first.Asset;
        Assert.NotNull(far);
        RunUntil(() => second.IsDone);
        Assert.Same(far, second.Asset);
        Assert.True(Alive(far));

        bundle.Unload();
        var dropped = Bundle.OpenInSteps(path, "ui.asset");
        dropped.Cancel();
        RunUntil(() => dropped.IsDone);
        Assert.Null(Bundle.Get("ui.asset"));
        Assert.Empty(Logged);

        // Several requests for a file share one read of it.
        var missing = Bundle.OpenInSteps(path + "x", "x.asset");
        missing.Cancel();
        Assert.Null(Bundle.Open(path + "x", "x.asset"));
        Assert.True(missing.IsDone);
        // Other threads' messages come with the next frame.
        GameLoop.Frame(Clock.Step);
        Assert.Single(Logged);
    }

    [Fact]
    public void A_locked_bundle_opens_with_its_key_only()
    {
        var path = Write("locked.asset", "lamplamplamplamp", ("note", "text", "", Encoding.UTF8.GetBytes("灯")));
        Assert.Null(Bundle.Open(path, "a"));
        Assert.Null(Bundle.Open(path, "b", "wrong"));
        Assert.Equal(2, Logged.Count);
        Assert.Equal("灯", Bundle.Open(path, "c", "lamplamplamplamp")!.Load<TextAsset>("note")!.Text);
    }

    [Fact]
    public void What_is_missing_or_damaged_gives_none_and_one_line()
    {
        Assert.Null(Bundle.Open(Path.Combine(_folder, "gone.asset"), "gone"));
        Assert.Contains("gone.asset", Assert.Single(Logged));
        var path = WritePictures();
        var whole = File.ReadAllBytes(path);
        for (var length = 0; length < whole.Length; length += 7)
        {
            Logged.Clear();
            File.WriteAllBytes(path, whole[..length]);
            Assert.Null(Bundle.Open(path, "cut"));
            Assert.Contains("ui.asset", Assert.Single(Logged));
        }
        Logged.Clear();
        // The last asset lies before the digest.
        whole.AsSpan(whole.Length - 38, 6).Clear();
        File.WriteAllBytes(path, whole);
        var bundle = Bundle.Open(path, "ui.asset")!;
        Assert.Null(bundle.Load<Sprite>("far"));
        Assert.Null(bundle.Load<Sprite>("far"));
        Assert.Contains("'far' in bundle 'ui.asset'", Assert.Single(Logged));
    }

    [Fact]
    public void A_picture_is_unpacked_beside_the_frame_that_asks_for_it()
    {
        GameLoop.Frame(Clock.Step);
        var damaged = Picture.Pack(3, 2, new byte[24]);
        damaged.AsSpan(10).Clear();
        var bundle = Bundle.Open(Write("ui.asset", null,
            ("far", "texture", "", Picture.Pack(5, 2, [.. Enumerable.Range(0, 40).Select(part => (byte)(part * 6))])),
            ("bad", "texture", "", damaged)), "ui.asset")!;
        var far = bundle.Load<Texture>("far")!;
        Assert.Equal(6, far.Pixels[1]);
        // Two by one, then a single pixel.
        Assert.Equal([72, 78, 84, 90, 120, 126, 132, 138, 96, 102, 108, 114], far.MipLevels.ToArray());
        Assert.True(bundle.Load<Texture>("bad")!.Pixels.IsEmpty);
        GameLoop.Frame(Clock.Step);
        Assert.Contains("'bad' in bundle 'ui.asset'", Assert.Single(Logged));
    }
}
