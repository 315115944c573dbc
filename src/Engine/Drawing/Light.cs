namespace Engine;

/// <summary>Lights meshes: as a directional light, or from its position.</summary>
public sealed class Light : Component
{
    public LightShape Shape { get; set; }

    public Color Color { get; set; } = Color.White;

    public float Intensity { get; set; } = 1;

    /// <summary>The range of a lamp, in units.</summary>
    public float Range { get; set; } = 10;

    /// <summary>The whole angle of a cone in degrees.</summary>
    public float Angle { get; set; } = 30;

    /// <summary>Only the first directional light with this setting casts shadows.</summary>
    public bool CastsShadows { get; set; }

    /// <summary>All enabled lights, in the order of their enabling.</summary>
    internal static List<Light> All { get; } = [];

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);
}
