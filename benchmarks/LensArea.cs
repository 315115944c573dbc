using Engine;
using Engine.Desktop;
using KxEffect;

namespace Bench;

/// <summary>What the line's image effects add to a frame, counted in plain copies of the whole picture, since both run on the same device.</summary>
public sealed class LensArea : Area
{
    private const int Frames = 60;

    protected override void Measure()
    {
        using var window = new GameWindow(new("Figures", Screen.DesignWidth, Screen.DesignHeight, IsPaced: false), hasSound: false);
        var camera = new SceneObject().Add<Camera>();
        camera.IsOrthographic = true;
        camera.Clear = CameraClear.Color;
        var effect = camera.Owner.Add<KXUBer>();
        (effect.Bloom.intensity, effect.Bloom.threshold, effect.Bloom.diffusion, effect.Bloom.fastMode) = (7, 0.66f, 6, true);
        (effect.ColorGrading.temperature, effect.Vignette.intensity, effect.isEnableLD) = (-22, 0, false);
        var (from, to) = (Graphics.GetTemporary(Screen.Width, Screen.Height), Graphics.GetTemporary(Screen.Width, Screen.Height));
        var (plain, changed, copy) = (new List<double>(), new List<double>(), new List<double>());
        // Measured alternately, so that other load on the machine affects all of them.
        for (var frame = 0; frame < Frames; frame++)
        {
            effect.Enabled = false;
            plain.Add(Time(Draw));
            effect.Enabled = true;
            // The first frame bakes the table of colours.
            Draw();
            changed.Add(Time(Draw));
            copy.Add(Time(() => Copy(10)) / 10);
        }
        var cost = plain.Zip(changed, (without, with) => with - without).Order().ElementAt(Frames / 2);
        var one = copy.Order().ElementAt(Frames / 2);
        Console.WriteLine(FormattableString.Invariant($"# the line's image effects take {cost:0.0} ms of a frame, a copy of the picture {one:0.0} ms; at best {changed.Min() - plain.Min():0.0} and {copy.Min():0.0} ms"));
        AtMost("lens.uber_to_copies", cost / one, "times", 10);
        GameLoop.Reset();

        void Draw()
        {
            window.Frame(Clock.Step, takesInput: false);
            Graphics.Read(Pixel);
        }

        void Copy(int times)
        {
            for (var time = 0; time < times; time++)
                Graphics.Blit(from, to);
            Graphics.Read(Pixel);
        }
    }

    private static readonly Texture Pixel = new(1, 1) { IsTarget = true };

    private static double Time(Action action) => Nanoseconds(1, _ => action(), runs: 1) / 1e6;
}
