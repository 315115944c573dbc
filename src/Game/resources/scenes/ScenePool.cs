using System.Collections;
using Pool.Control;
using Scenes.Data;
using Scenes.Protocol;

namespace Scenes.Control;

/// <summary>Loads, activates and unloads scenes, and keeps a record of each with its callers' callbacks.</summary>
public partial class ScenePool : IScenePool
{
    /// <summary>A single load goes through this scene, so that the old scene is unloaded before the new one is loaded.</summary>
    private const string SwitchScene = "Empty";

    private readonly List<ISceneInfo> _sceneCaches = [];
    private ISceneInfo? _activatedSceneInfo;

    private ScenePool(SceneChanged? onChanged) => OnSceneChanged = onChanged;

    public SceneChanged? OnSceneChanged { get; }

    public int Count => _sceneCaches.Count;

    public List<ISceneInfo> SceneCaches => _sceneCaches;

    public ISceneInfo? ActivatedSceneInfo => _activatedSceneInfo ??= _sceneCaches.Find(info => info is { Valid: true, IsActive: true });

    public static IScenePool Create(SceneChanged? onChanged) => new ScenePool(onChanged);

    public void Init()
    {
        World.Loaded += OnLoaded;
        World.ActiveChanged += OnActiveChanged;
        World.Unloaded += OnUnloaded;
        var active = World.Active;
        var start = EntitiesPool<SceneInfo>.Pop(info =>
            info.SetLoadInfo(active.Index, LoadSceneMode.Single, true, false, UnloadSceneOptions.UnloadAllEmbeddedSceneObjects, LocalPhysicsMode.None));
        if (!start.Valid)
            return;
        start.UpdateScene(active);
        Append(start);
    }

    public void Dispose()
    {
        _activatedSceneInfo = null;
        _sceneCaches.Clear();
        World.Loaded -= OnLoaded;
        World.ActiveChanged -= OnActiveChanged;
        World.Unloaded -= OnUnloaded;
    }

    public ISceneInfo? GetSceneInfo(int buildIndex) =>
        buildIndex < 0 ? null : _sceneCaches.Find(info => info.Valid && info.BuildIndex == buildIndex);

    public ISceneInfo? GetSceneInfo(string sceneName) =>
        string.IsNullOrEmpty(sceneName) ? null : _sceneCaches.Find(info => info.Valid && info.SceneName == sceneName);

    public ISceneInfo? GetSceneInfoByPath(string path) =>
        string.IsNullOrEmpty(path) ? null : _sceneCaches.Find(info => info.Valid && info.Path == path);

    public void ResetAllRemainsScenes()
    {
        foreach (var info in _sceneCaches)
            if (info.Valid)
                info.Remains = false;
    }

    public void ActivateScene(ISceneInfo? sceneInfo)
    {
        if (sceneInfo is null)
            Log.Error("场景信息为Null!");
        else if (!sceneInfo.Valid)
            Log.Error($"无效场景信息!({Describe(sceneInfo)} Mode:{sceneInfo.Mode} PhysicsMode:{sceneInfo.PhysicsMode})");
        else if (sceneInfo.Target is { } scene)
            World.Activate(scene);
    }

    public void ActivateScene(int buildIndex) => Activate(SceneKey.Of(buildIndex));

    public void ActivateScene(string sceneName) => Activate(SceneKey.Named(sceneName));

    public void ActivateSceneByPath(string scenePath) => Activate(SceneKey.At(scenePath));

    private void Activate(SceneKey key)
    {
        if (key.FindIn(this) is { } info)
            ActivateScene(info);
        else
            Log.Error($"场景信息不存在!({key})");
    }

    /// <summary>Adds a record, unless there is one with the same key.</summary>
    private ISceneInfo? Append(SceneInfo info)
    {
        if (info is { BuildIndexValid: false, PathValid: false, SceneNameValid: false })
            return null;
        var known = info.BuildIndexValid ? GetSceneInfo(info.BuildIndex) : info.PathValid ? GetSceneInfoByPath(info.Path!) : GetSceneInfo(info.SceneName!);
        if (known is null)
        {
            _sceneCaches.Add(info);
            return info;
        }
        Log.Warning($"场景信息已存在!({Describe(info)})");
        return null;
    }

    private static string Describe(ISceneInfo info) => $"BuildIndex:{info.BuildIndex} SceneName:{info.SceneName} Path:{info.Path}";

    private ISceneInfo? FindRecord(Scene scene) =>
        GetSceneInfo(scene.Index) ?? GetSceneInfoByPath(scene.Path) ?? GetSceneInfo(scene.Name);

    private void OnLoaded(Scene scene, bool additive)
    {
        if (FindRecord(scene) is not { } info)
        {
            Log.Error($"场景信息不存在!(BuildIndex:{scene.Index} SceneName:{scene.Name} Path:{scene.Path} Mode:{(additive ? LoadSceneMode.Additive : LoadSceneMode.Single)})");
            return;
        }
        info.UpdateScene(scene);
        if (info.Activate)
            ActivateScene(info);
        info.OnLoaded?.Invoke((int)SceneLoadStatus.Ok, info);
    }

    private void OnActiveChanged(Scene? previous, Scene current)
    {
        if (_sceneCaches.Count == 0)
            return;
        if (FindRecord(current) is null)
        {
            Log.Error($"场景信息不存在!(BuildIndex:{current.Index} SceneName:{current.Name} Path:{current.Path})");
            return;
        }
        _activatedSceneInfo = null;
        foreach (var info in _sceneCaches)
        {
            if (!info.Valid || IsSame(info, current) is not { } isSame)
                continue;
            if (isSame)
                SceneLight.Restore(info.SceneName);
            info.MarkActivateScene(isSame);
        }
    }

    private void OnUnloaded(Scene scene)
    {
        Remove(scene);
        // The cells of the streamed world are unloaded too often for a Lua garbage collection each time.
        if (scene.Name.StartsWith("crunk", StringComparison.Ordinal) || !CBus.Exists)
            return;
        CBus.Instance.luaEnv?.Collect();
    }

    /// <summary>Removes the record of a scene and calls back.</summary>
    private void Remove(Scene scene)
    {
        if (_sceneCaches.Find(info => info.Valid && (info.Target == scene || !HasScene(info) && IsSame(info, scene) == true)) is { } info)
            Drop(info);
        _sceneCaches.RemoveAll(info => !info.Valid);
    }

    private void Drop(ISceneInfo info)
    {
        info.OnUnLoaded?.Invoke((int)SceneLoadStatus.Ok, info);
        _sceneCaches.Remove(info);
        EntitiesPool<SceneInfo>.Recycle((SceneInfo)info);
    }

    /// <summary>Whether a record's scene is loaded: a reused record still refers to its last one.</summary>
    private static bool HasScene(ISceneInfo info) => info.Target is { IsLoaded: true };

    /// <summary>Whether a record belongs to a scene, or null when they have no key in common.</summary>
    private static bool? IsSame(ISceneInfo info, Scene scene)
    {
        if (scene.Index != -1 && info.BuildIndexValid)
            return info.BuildIndex == scene.Index;
        if (scene.Path != "" && info.PathValid)
            return info.Path == scene.Path;
        return scene.Name == "" ? null : info.SceneName == scene.Name;
    }
}
