using Stages;

namespace Lanternline;

/// <summary>Shows one of the small scenes in tests/stages/.</summary>
public sealed class StageProgram(Type stage) : IProgram
{
    /// <summary>All stages by name.</summary>
    public static IEnumerable<Type> All { get; } = typeof(Stage).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Stage)) && !type.IsAbstract)
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .ToArray();

    /// <summary>Set when anything in the stage throws an exception.</summary>
    public bool HasFailed { get; private set; }

    public static Type? Find(string name) =>
        All.FirstOrDefault(type => type.Name.Equals(name, StringComparison.OrdinalIgnoreCase) || type.Name.Equals(name + "Stage", StringComparison.OrdinalIgnoreCase));

    public void Start()
    {
        Log.Received += (_, _, type) => HasFailed |= type == LogType.Exception;
        new SceneObject("Stage").Add(stage);
    }

    public string? Run(string command) => $"there is no developer command '{command}'";
}
