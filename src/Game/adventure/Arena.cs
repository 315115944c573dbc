/// <summary>What many things of the arena need: models, random places, tints.</summary>
internal static class Arena
{
    private const int OrdersPerUnit = 40, MiddleOrder = 10000;

    /// <summary>How much of a light figures take on: with all of it they would be flat shapes.</summary>
    private const float Share = 0.45f;

    /// <summary>A copy of a model that must be there.</summary>
    public static SceneObject Show(string path, IResGCKey holder, SceneObject? parent = null) =>
        TryShow(path, holder, parent) ?? throw new KeyNotFoundException($"There is no template '{path}'.");

    public static SceneObject? TryShow(string path, IResGCKey holder, SceneObject? parent = null) =>
        Partner.ManagerOrNone<ResManager>()?.GetRes<Template>(path, holder)?.Instantiate(parent);

    /// <summary>A text of the player's language with its numbers, or the plain form where it has none.</summary>
    public static string Words(int textId, string plain, params object[] numbers)
    {
        var text = textId > 0 ? Partner.ManagerOrNone<LuaManager>()?.GetCA?.Invoke(textId, "TextFactory")?.Get<string>("text") : null;
        return string.Format(System.Globalization.CultureInfo.InvariantCulture, text ?? plain, numbers);
    }

    /// <summary>The sorting order of what stands at a place: the nearer the camera, the higher.</summary>
    public static int OrderAt(Vector3 place) => MiddleOrder + (int)MathF.Round((place.z - place.x) * OrdersPerUnit);

    /// <summary>A random place in a disc on the ground.</summary>
    public static Vector3 Around(double radius)
    {
        var (angle, share) = (KX.Basic.Random.Range(0, MathF.Tau), MathF.Sqrt(KX.Basic.Random.Range(0f, 1f)));
        return new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * (share * (float)radius);
    }

    /// <summary>Adds light of a colour to models; black shows them as they are.</summary>
    public static void Tint(Renderer[] renderers, Color light)
    {
        var color = new Color(1 + 2 * light.r, 1 + 2 * light.g, 1 + 2 * light.b);
        foreach (var renderer in renderers)
            if (renderer is MeshRenderer && Alive(renderer))
                renderer.Values.Set("_Color", color);
            else if (renderer is SkeletonRenderer && Alive(renderer))
                renderer.Values.Set("_Black", new Color(light.r * Share, light.g * Share, light.b * Share));
    }

    /// <summary>Turns a thing to a point, but neither up nor down.</summary>
    public static void Face(SceneObject thing, Vector3 point)
    {
        point.y = thing.Position.y;
        if (point != thing.Position)
            thing.LookAt(point);
    }

    /// <summary>The angle between where a thing looks and a point, always positive.</summary>
    public static float AngleTo(SceneObject thing, Vector3 point)
    {
        var (a, b) = (thing.Forward, (point - thing.Position).Normalized);
        return MathF.Acos(Math.Clamp(a.x * b.x + a.y * b.y + a.z * b.z, -1, 1)) * 180 / MathF.PI;
    }

    /// <summary>Lets a walker that was made before the ground look for it again.</summary>
    public static void Reattach(Walker walker) => (walker.Enabled, walker.Enabled) = (false, true);
}
