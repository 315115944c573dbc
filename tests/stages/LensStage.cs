using KxEffect;

namespace Stages;

/// <summary>A place seen through the effects that change a whole picture; a click shows the next one.</summary>
public sealed class LensStage : Stage
{
    private readonly List<ImageEffect> effects = [];
    private int shown;

    protected override void OnCreated()
    {
        var camera = AddFlatCamera().Owner;
        Places.Add("harbour_lit");
        AddPicture("train/engine", 706, 502, 15, 0.5f);

        var all = camera.Add<KXUBer>();
        (all.Bloom.intensity, all.Bloom.threshold, all.Vignette.intensity) = (8, 0.7f, 0.4f);
        (all.ColorGrading.temperature, all.ColorGrading.saturation, all.ColorGrading.contrast) = (20, 15, 10);
        (all.ChromaticAberration.intensity, all.LensDistortion.intensity) = (0.2f, 12);
        effects.Add(all);

        var grading = camera.Add<Kx.ColorGradingEffect>();
        (grading.Settings.hueShift, grading.Settings.saturation) = (150, -30);
        effects.Add(grading);

        var glow = camera.Add<BloomEffect>();
        (glow.threshold, glow.intensity) = (0.6f, 1.2f);
        effects.Add(glow);

        var blend = camera.Add<ColorBlend>();
        blend.Show([
            new() { typeEnum = Enum_Blend.Enum_BlendType.multiply, color = new(0.5f, 0.6f, 1, 0.8f) },
            new() { typeEnum = Enum_Blend.Enum_BlendType.overlay, color = new(1, 0.7f, 0.3f, 0.7f), gradient = true, range = 0.6 },
        ]);
        effects.Add(blend);

        var lines = camera.Add<VHSEffect>();
        lines.ScanPower = 2;
        effects.Add(lines);
        Show(0);
    }

    protected override void OnFrame()
    {
        if (Input.ButtonPressed())
            Show(shown + 1);
    }

    private void Show(int effect)
    {
        shown = effect % effects.Count;
        for (var i = 0; i < effects.Count; i++)
            effects[i].Enabled = i == shown;
    }
}
