/// <summary>Helpers that the whole arena shares: models, random positions, tints.</summary>
internal static class Arena
{
    private const int OrdersPerUnit = 40, MiddleOrder = 10000;

    /// <summary>Weakens tints on skeletons, which would otherwise turn into flat shapes.</summary>
    private const float Share = 0.45f;

    /// <summary>Instantiates a template that must exist.</summary>
    public static SceneObject Show(string path, IResGCKey holder, SceneObject? parent = null) =>
        TryShow(path, holder, parent) ?? throw new KeyNotFoundException($"There is no template '{path}'.");

    public static SceneObject? TryShow(string path, IResGCKey holder, SceneObject? parent = null) =>
        Partner.ManagerOrNone<ResManager>()?.GetRes<Template>(path, holder)?.Instantiate(parent);

    /// <summary>The translated text with its numbers filled in, or the plain format string if there is no translation.</summary>
    public static string Words(int textId, string plain, params object[] numbers)
    {
        var text = textId > 0 ? Partner.ManagerOrNone<LuaManager>()?.GetCA?.Invoke(textId, "TextFactory")?.Get<string>("text") : null;
        return string.Format(System.Globalization.CultureInfo.InvariantCulture, text ?? plain, numbers);
    }

    /// <summary>The sorting order for a position: the nearer to the camera, the higher.</summary>
    public static int OrderAt(Vector3 place) => MiddleOrder + (int)MathF.Round((place.z - place.x) * OrdersPerUnit);

    /// <summary>A random offset within a disc on the ground.</summary>
    public static Vector3 Around(double radius)
    {
        var (angle, share) = (KX.Basic.Random.Range(0, MathF.Tau), MathF.Sqrt(KX.Basic.Random.Range(0f, 1f)));
        return new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * (share * (float)radius);
    }

    /// <summary>Tints models with a colour; black removes the tint.</summary>
    public static void Tint(Renderer[] renderers, Color light)
    {
        var color = new Color(1 + 2 * light.r, 1 + 2 * light.g, 1 + 2 * light.b);
        foreach (var renderer in renderers)
            if (renderer is MeshRenderer && Alive(renderer))
                renderer.Values.Set("_Color", color);
            else if (renderer is SkeletonRenderer && Alive(renderer))
                renderer.Values.Set("_Black", new Color(light.r * Share, light.g * Share, light.b * Share));
    }

    /// <summary>Turns an object towards a point without tilting it.</summary>
    public static void Face(SceneObject thing, Vector3 point)
    {
        point.y = thing.Position.y;
        if (point != thing.Position)
            thing.LookAt(point);
    }

    /// <summary>The screen's left or right as a direction on the ground, whichever is nearer to the given one. Figures are only drawn looking there.</summary>
    public static Vector3 Aside(Vector3 direction)
    {
        var side = MathF.CopySign(MathF.Sqrt(0.5f), direction.x + direction.z);
        return new(side, 0, side);
    }

    /// <summary>The unsigned angle in degrees between an object's forward direction and a point.</summary>
    public static float AngleTo(SceneObject thing, Vector3 point) => Vector3.Angle(thing.Forward, (point - thing.Position).Normalized);
}
