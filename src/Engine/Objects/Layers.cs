namespace Engine;

/// <summary>The named layers by which cameras and raycasts select objects.</summary>
public static class Layers
{
    private static readonly Dictionary<string, int> Numbers = new()
    {
        ["Default"] = 0,
        ["Water"] = 4,
        ["UI"] = 5,
        ["Background"] = 11,
        ["Foreground"] = 12,
        ["BGTrain"] = 13,
        ["OpaqueEffect"] = 14,
        ["Unit"] = 15,
        ["Effect"] = 16,
        ["AttackSign"] = 17,
        ["BattleInfo"] = 18,
        ["Store"] = 19,
    };

    /// <summary>The layer's number, or -1 for an unknown name.</summary>
    public static int Number(string name) => Numbers.GetValueOrDefault(name, -1);

    public static void Name(int number, string name) => Numbers[name] = number;

    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (Number(name) is >= 0 and var number)
                mask |= 1 << number;
        return mask;
    }
}
