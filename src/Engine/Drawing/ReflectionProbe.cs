namespace Engine;

/// <summary>The environment that shiny surfaces nearby reflect, instead of the scene's.</summary>
public sealed class ReflectionProbe : Component
{
    private static readonly List<ReflectionProbe> Shown = [];

    private readonly ShaderValues _values = new();

    public ReflectionProbe() => Intensity = 1;

    /// <summary>A panorama, as in <see cref="RenderSettings.Reflection"/>.</summary>
    public Texture? Picture
    {
        get => _values.GetTexture("_Reflection");
        set => _values.Set("_Reflection", value);
    }

    public float Intensity
    {
        get => _values.GetFloat("_ReflectionIntensity");
        set => _values.Set("_ReflectionIntensity", value);
    }

    /// <summary>The radius in units.</summary>
    public float Range { get; set; } = 10;

    protected internal override void OnEnabled() => Shown.Add(this);

    protected internal override void OnDisabled() => Shown.Remove(this);

    /// <summary>The shader values of the nearest probe in range, or none.</summary>
    internal static ShaderValues? At(Vector3 place)
    {
        ReflectionProbe? nearest = null;
        var minDistance = float.MaxValue;
        foreach (var probe in Shown)
            if ((probe.Owner.Position - place).Length is var distance && distance <= probe.Range && distance < minDistance)
                (nearest, minDistance) = (probe, distance);
        return nearest?._values;
    }
}
