using Engine;
using Engine.Desktop;

namespace Bench;

/// <summary>How fast pictures are drawn, compared with a loop of bare OpenGL calls.</summary>
public sealed class DesktopArea : Area
{
    private const int Sprites = 5000;
    private const int Pictures = 50;
    private const int Side = 24;
    private const int Rectangles = 3000;
    private const int Frames = 40;

    private readonly Random _random = new(1);

    protected override void Measure()
    {
        using var window = new GameWindow(new("Figures", 1280, 720, IsPaced: false), hasSound: false);
        MeasureSprites(window);
        MeasureStillCanvas(window);
        GameLoop.Reset();
    }

    private void MeasureSprites(GameWindow window)
    {
        // Fifty pictures in a row on one texture, as the content build packs them.
        var pixels = new byte[Side * Pictures * Side * 4];
        _random.NextBytes(pixels);
        for (var alpha = 3; alpha < pixels.Length; alpha += 4)
            pixels[alpha] = 255;
        var texture = new Texture(Side * Pictures, Side, pixels) { KeepsPixels = true };
        var plain = new BareSprites(texture, Sprites);
        var camera = new SceneObject().Add<Camera>();
        camera.IsOrthographic = true;
        camera.OrthographicSize = 3.6f;
        camera.Clear = CameraClear.Color;
        camera.Owner.Position = new(0, 0, -10);
        var pictures = Enumerable.Range(0, Pictures).Select(index => new Sprite(texture, new(index * Side, 0, Side, Side))).ToArray();
        var sprites = new SceneObject[Sprites];
        for (var index = 0; index < Sprites; index++)
        {
            sprites[index] = new("Sprite");
            sprites[index].Add<SpriteRenderer>().Sprite = pictures[index % Pictures];
        }
        var own = new List<(double Frame, double Processor)>();
        var bare = new List<(double Frame, double Processor)>();
        // Measured alternately, so that other load on the machine affects both.
        for (var frame = 0; frame < Frames * 10; frame++)
        {
            own.Add(Measure(() => DrawOwn(window, sprites, frame)));
            bare.Add(Measure(() => DrawBare(window, plain, frame)));
        }
        var (ownFrame, bareFrame) = (Middle(own.Select(time => time.Frame)), Middle(bare.Select(time => time.Frame)));
        var (ownWork, bareWork) = (Middle(own.Select(time => time.Processor)), Middle(bare.Select(time => time.Processor)));
        Console.WriteLine(FormattableString.Invariant($"# a frame of {Sprites} sprites: {ownFrame:0.00} ms, bare calls {bareFrame:0.00} ms, {window.DrawCalls} draw calls; on the processor {ownWork:0.00} and {bareWork:0.00} ms"));
        AtMost("desktop.sprites_5000_to_bare_loop", ownFrame / bareFrame, "times", 1.25);
        AtMost("desktop.sprites_5000_allocated", Allocated(() => DrawOwn(window, sprites, 1)), "bytes", 0);
        foreach (var sprite in sprites)
            sprite.DestroyNow();
    }

    private static (double Frame, double Processor) Measure(Action draw)
    {
        var begun = ProcessorClock.Now;
        var frame = Nanoseconds(1, _ => draw(), runs: 1) / 1e6;
        return (frame, ProcessorClock.Now - begun);
    }

    private static double Middle(IEnumerable<double> times) => times.Order().ElementAt(Frames * 5);

    private static void DrawOwn(GameWindow window, SceneObject[] sprites, int frame)
    {
        for (var index = 0; index < sprites.Length; index++)
        {
            var (x, y) = PlaceOf(index, frame);
            sprites[index].LocalPosition = new((x - 640) / 100, (360 - y) / 100, 0);
        }
        window.Frame(Clock.Step, takesInput: false);
    }

    private static void DrawBare(GameWindow window, BareSprites sprites, int frame)
    {
        for (var index = 0; index < Sprites; index++)
        {
            var (x, y) = PlaceOf(index, frame);
            var picture = index % Pictures;
            sprites.Set(index, x, y, Side, picture / (float)Pictures, (picture + 1f) / Pictures);
        }
        sprites.Draw();
        window.Show();
    }

    private static (float X, float Y) PlaceOf(int index, int frame) => ((index * 37 + frame * 3) % 1280, (index * 91 + frame * 2) % 720);

    private static void MeasureStillCanvas(GameWindow window)
    {
        var list = new DrawList();
        for (var index = 0; index < Rectangles; index++)
        {
            list.Use(null);
            var (x, y) = PlaceOf(index, 0);
            var color = Vertex.Pack(Color.FromBits(0x323f78ff));
            var corners = list.AddQuad();
            corners[0] = new(new(x, y, 0), 0, 0, color);
            corners[1] = new(new(x, y + 8, 0), 0, 0, color);
            corners[2] = new(new(x + 8, y + 8, 0), 0, 0, color);
            corners[3] = new(new(x + 8, y, 0), 0, 0, color);
        }
        CanvasLayer.All.Add(new(list, CanvasLayer.FromPixels(1280, 720)));
        // Without a graphics card the whole frame would mostly measure the software that stands in for one.
        var best = double.MaxValue;
        for (var frame = 0; frame < Frames * 4; frame++)
        {
            var start = ProcessorClock.Now;
            GameLoop.Frame(Clock.Step);
            window.Draw();
            best = Math.Min(best, ProcessorClock.Now - start);
            window.Show();
        }
        AtMost("desktop.still_rectangles_3000_until_handed_over", best, "ms", 2);
    }
}
