/*
 * Puts all the image effects on one camera and shows them in groups, one group at a time.
 * OnCreated adds and sets up each effect and appends its group to _effects; Show then enables the
 * chosen group and disables the rest. A click in OnFrame moves on to the next group.
 */
using KxEffect;

namespace Stages;

/// <summary>A place seen through the effects that change a whole picture; a click shows the next one.</summary>
public sealed class LensStage : Stage
{
    /// <summary>
    /// Each entry is one page, and its effects are enabled together.
    /// </summary>
    private readonly List<ImageEffect[]> _effects = [];
    private int _shown;

    protected override void OnCreated()
    {
        var camera = AddFlatCamera().Owner;
        Places.Add("harbour_lit");
        AddPicture("train/engine", 706, 502, 15, 0.5f);

        var all = camera.Add<KXUBer>();
        (all.Bloom.intensity, all.Bloom.threshold, all.Vignette.intensity) = (8, 0.7f, 0.4f);
        (all.ColorGrading.temperature, all.ColorGrading.saturation, all.ColorGrading.contrast) = (20, 15, 10);
        (all.ChromaticAberration.intensity, all.LensDistortion.intensity) = (0.2f, 12);
        _effects.Add([all]);

        // AddProfiled adds another effect of this type to the same camera, so pages are told apart
        // by instance and not by type.
        var grading = camera.Add<Kx.ColorGradingEffect>();
        (grading.Settings.hueShift, grading.Settings.saturation) = (150, -30);
        _effects.Add([grading]);

        var glow = camera.Add<BloomEffect>();
        (glow.threshold, glow.intensity) = (0.6f, 1.2f);
        _effects.Add([glow]);

        var blend = camera.Add<ColorBlend>();
        blend.Show([
            new() { typeEnum = Enum_Blend.Enum_BlendType.multiply, color = new(0.5f, 0.6f, 1, 0.8f) },
            new() { typeEnum = Enum_Blend.Enum_BlendType.overlay, color = new(1, 0.7f, 0.3f, 0.7f), gradient = true, range = 0.6 },
        ]);
        _effects.Add([blend]);

        var lines = camera.Add<VHSEffect>();
        lines.ScanPower = 2;
        _effects.Add([lines]);

        _effects.Add(AddProfiled(camera));
        // Must follow the last Add, because it also switches off the effects of the other pages.
        Show(0);
    }

    protected override void OnFrame()
    {
        if (Input.ButtonPressed())
            Show(_shown + 1);
    }

    /// <summary>Single effects, one after the other, that take their settings from one profile.</summary>
    private static ImageEffect[] AddProfiled(SceneObject camera)
    {
        var parted = camera.Add<CustomPostProcessing>();
        parted.intensity = 0.3f;
        ImageEffect[] single = [camera.Add<Kx.Bloom>(), camera.Add<Kx.ColorGradingEffect>(), camera.Add<Kx.Vignette>(), parted];
        // The text has settings for bloom, grading and vignette; the parted effect has its
        // intensity set in code above.
        camera.Add<ConvertAsset>().profile = MaterialText.Read("""
            Bloom.intensity 9
            Bloom.threshold 0.6
            Grading.temperature -40
            Grading.contrast 20
            Grading.redCurve.0 0 0.1 0.6 0.6
            Grading.redCurve.1 1 0.9 0.6 0.6
            Vignette.intensity 0.34
            """, "night", Pictures.Find);
        return single;
    }

    /// <summary>
    /// Wraps at the end: with six pages, Show(6) shows page 0. The page must not be negative, which
    /// holds for both callers, as they pass 0 or _shown + 1.
    /// </summary>
    private void Show(int page)
    {
        _shown = page % _effects.Count;
        for (var index = 0; index < _effects.Count; index++)
            foreach (var effect in _effects[index])
                effect.Enabled = index == _shown;
    }
}
