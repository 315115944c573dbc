namespace Engine;

/// <summary>What shining surfaces near it mirror, in place of what the whole scene has.</summary>
public sealed class ReflectionProbe : Component
{
    private static readonly List<ReflectionProbe> Shown = [];

    private readonly ShaderValues values = new();

    public ReflectionProbe() => Intensity = 1;

    /// <summary>One picture that goes all the way round, like <see cref="RenderSettings.Reflection"/>.</summary>
    public Texture? Picture
    {
        get => values.GetTexture("_Reflection");
        set => values.Set("_Reflection", value);
    }

    public float Intensity
    {
        get => values.GetFloat("_ReflectionIntensity");
        set => values.Set("_ReflectionIntensity", value);
    }

    /// <summary>How far it reaches, in units.</summary>
    public float Range { get; set; } = 10;

    protected internal override void OnEnabled() => Shown.Add(this);

    protected internal override void OnDisabled() => Shown.Remove(this);

    /// <summary>The shader values of the nearest probe that reaches a place, or none.</summary>
    internal static ShaderValues? At(Vector3 place)
    {
        ReflectionProbe? nearest = null;
        var least = float.MaxValue;
        foreach (var probe in Shown)
            if ((probe.Owner.Position - place).Length is var distance && distance <= probe.Range && distance < least)
                (nearest, least) = (probe, distance);
        return nearest?.values;
    }
}
