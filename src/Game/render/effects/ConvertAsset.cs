using KxEffect;

/// <summary>Applies a stored profile to the single effects on the same object.</summary>
public class ConvertAsset : Component
{
    private Material? _profile;

    public Material? profile
    {
        get => _profile;
        set
        {
            _profile = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        if (_profile is null)
            return;
        if (Owner.Get<Kx.Bloom>() is { } bloom)
            EffectProfile.Read(_profile, bloom.Settings);
        if (Owner.Get<Kx.ColorGradingEffect>() is { } grading)
        {
            EffectProfile.Read(_profile, grading.Settings);
            grading.DirectCatchSpline();
        }
        if (Owner.Get<Kx.Vignette>() is { } vignette)
            EffectProfile.Read(_profile, vignette.Settings);
    }

    protected override void OnEnabled() => Refresh();
}
