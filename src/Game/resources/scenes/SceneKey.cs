using Scenes.Data;
using Scenes.Protocol;

namespace Scenes.Control;

/// <summary>The key of a requested scene: its index in the build list, its name or its path.</summary>
internal readonly record struct SceneKey(int BuildIndex, string? Name, string? Path)
{
    public static SceneKey Of(int buildIndex) => new(buildIndex, null, null);

    public static SceneKey Named(string name) => new(-1, name, null);

    public static SceneKey At(string path) => new(-1, null, path);

    public override string ToString() => Name is not null ? $"SceneName:{Name}" : Path is not null ? $"Path:{Path}" : $"BuildIndex:{BuildIndex}";

    public void WriteTo(SceneInfo info, LoadSceneMode mode, bool activate, bool remains, UnloadSceneOptions options, LocalPhysicsMode physics)
    {
        if (Name is not null)
            info.SetLoadInfo(Name, mode, activate, remains, options, physics);
        else if (Path is not null)
            info.SetLoadInfoByPath(Path, mode, activate, remains, options, physics);
        else
            info.SetLoadInfo(BuildIndex, mode, activate, remains, options, physics);
    }

    public ISceneInfo? FindIn(IScenePool pool) =>
        Name is not null ? pool.GetSceneInfo(Name) : Path is not null ? pool.GetSceneInfoByPath(Path) : pool.GetSceneInfo(BuildIndex);

    public Scene? Load(bool additive) => (Name ?? Path) is { } name ? World.Load(name, additive) : World.Load(BuildIndex, additive);

    public SceneLoad? LoadInSteps(bool additive) => (Name ?? Path) is { } name ? World.LoadInSteps(name, additive) : World.LoadInSteps(BuildIndex, additive);
}
