using System.Xml;

namespace tarn.home;

/// <summary>Measures models, for hit boxes and for the sizes in records.</summary>
internal static class FurnitureMeasure
{
    private const float Tolerance = 0.1f;

    /// <summary>Writes the size of a row's models into the row; the base only adds to the height.</summary>
    public static void CountBoxSize(XmlElement row)
    {
        var body = Measure(row["resList"]);
        var ground = Measure(row["baseResList"]);
        var all = ground is { } below ? Join(body ?? below, below) : body ?? default;
        var height = (body?.Size.y ?? 0) + (ground?.Size.y ?? 0);
        foreach (var (name, size) in new[] { ("x", all.Size.x), ("y", height), ("z", all.Size.z) })
            row[name]!.InnerText = NumCeil(size, Tolerance).ToString(System.Globalization.CultureInfo.InvariantCulture);
    }

    public static float NumCeil(float number, float tolerance) => MathF.Ceiling(number - tolerance);

    /// <summary>The local bounds of an object's sprites and models, or null without any. Particles and additive materials don't count.</summary>
    public static Bounds? Measure(SceneObject thing)
    {
        var (rotation, scale, position) = (thing.LocalRotation, thing.LocalScale, thing.Position);
        (thing.LocalScale, thing.Position, thing.Rotation) = (Vector3.One, Vector3.Zero, Quaternion.Identity);
        Bounds? all = null;
        foreach (var renderer in thing.GetAllBelow<Renderer>(includeInactive: true))
            if (renderer is not ParticleSystem && renderer.Material is not { IsAdditive: true })
                all = all is { } known ? Join(known, renderer.Bounds) : renderer.Bounds;
        (thing.LocalRotation, thing.LocalScale, thing.Position) = (rotation, scale, position);
        return all;
    }

    public static Bounds Join(Bounds a, Bounds b) => Bounds.FromCorners(Vector3.Min(a.Min, b.Min), Vector3.Max(a.Max, b.Max));

    private static Bounds? Measure(XmlElement? models)
    {
        Bounds? all = null;
        var resources = Partner.Manager<ResManager>();
        foreach (XmlElement model in models?.ChildNodes.OfType<XmlElement>() ?? [])
        {
            var made = (resources.GetRes<Template>(model["resPath"]?.InnerText) ?? throw new KeyNotFoundException(model["resPath"]?.InnerText)).Instantiate();
            if (Measure(made) is { } size)
                all = all is { } known ? Join(known, size) : size;
            made.DestroyNow();
        }
        return all;
    }
}
