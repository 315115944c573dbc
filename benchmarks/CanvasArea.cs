using Engine;
using Engine.Desktop;

namespace Bench;

/// <summary>What a frame of panels costs the processor, until the graphics device has all of it.</summary>
public sealed class CanvasArea : Area
{
    private const int Frames = 160;
    private const int Labels = 300;
    private const int Panels = 100;
    private const int WidgetsOfPanel = 30;

    private static readonly string[] Numbers = [.. Enumerable.Range(0, 1000).Select(number => number.ToString())];

    protected override void Measure()
    {
        using var window = new GameWindow(new("Figures", 1920, 1080, IsPaced: false), hasSound: false);
        MeasureLabels(window);
        MeasurePanels(window);
        GameLoop.Reset();
    }

    private static void MeasureLabels(GameWindow window)
    {
        var canvas = AddCanvas();
        var labels = new Label[Labels];
        for (var index = 0; index < Labels; index++)
        {
            labels[index] = new SceneObject("Number", canvas).Add<Label>();
            labels[index].Rect.Size = new(100, 40);
            labels[index].Rect.AnchoredPosition = PlaceOf(index, 20, 96, 64);
        }
        var number = 0;
        Action keep = static () => { };
        Action change = () =>
        {
            number++;
            for (var index = 0; index < Labels; index++)
                labels[index].Text = Numbers[(number * 7 + index) % Numbers.Length];
        };
        change();
        // Measured alternately, so that other load on the machine affects both.
        var (still, changing) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < 8; round++)
        {
            still = Math.Min(still, BestFrame(window, keep));
            changing = Math.Min(changing, BestFrame(window, change));
        }
        AtMost("canvas.labels_300_changing_over_still", changing - still, "ms", 0.5);
        AtMost("canvas.labels_300_still_allocated", Allocated(() => Draw(window, keep)), "bytes", 0);
        AtMost("canvas.labels_300_changing_allocated", Allocated(() => Draw(window, change)), "bytes", 0);
        canvas.DestroyNow();
    }

    private static void MeasurePanels(GameWindow window)
    {
        var canvas = AddCanvas();
        for (var index = 0; index < Panels; index++)
        {
            var panel = new SceneObject("Panel", canvas);
            panel.Add<RectLayout>().Size = new(180, 100);
            panel.Rect!.AnchoredPosition = PlaceOf(index, 10, 192, 108);
            for (var widget = 0; widget < WidgetsOfPanel; widget++)
            {
                var image = new SceneObject("Widget", panel).Add<Image>();
                image.Color = Color.FromBits(0x323f78ff);
                image.Rect.Size = new(24, 24);
                image.Rect.AnchoredPosition = PlaceOf(widget, 6, 28, 20);
            }
        }
        AtMost("canvas.still_rectangles_3000", BestFrame(window, static () => { }), "ms", 2);
        canvas.DestroyNow();
    }

    private static SceneObject AddCanvas()
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        return canvas;
    }

    /// <summary>A place in a row, around the middle.</summary>
    private static Vector2 PlaceOf(int index, int columns, float width, float height) =>
        new((index % columns - (columns - 1) / 2f) * width, (index / columns - 4.5f) * height);

    // Without a graphics card the whole frame would mostly measure the software that stands in for one.
    private static double BestFrame(GameWindow window, Action change)
    {
        var best = double.MaxValue;
        for (var frame = 0; frame < Frames; frame++)
        {
            var start = ProcessorClock.Now;
            Draw(window, change);
            best = Math.Min(best, ProcessorClock.Now - start);
            window.Show();
        }
        return best;
    }

    private static void Draw(GameWindow window, Action change)
    {
        change();
        GameLoop.Frame(Clock.Step);
        window.Draw();
    }
}
