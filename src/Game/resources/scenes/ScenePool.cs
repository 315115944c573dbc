using System.Collections;
using Pool.Control;
using Scenes.Data;
using Scenes.Protocol;

namespace Scenes.Control;

/// <summary>Loads, activates and unloads scenes, and keeps a record of each with its callers' callbacks.</summary>
public partial class ScenePool : IScenePool
{
    /// <summary>A single load goes through this scene, so that the old one is gone before the new one comes.</summary>
    private const string SwitchScene = "Empty";

    private readonly List<ISceneInfo> _sceneCaches = [];
    private ISceneInfo? _activatedSceneInfo;

    private ScenePool(SceneChanged? iOnChanged) => OnSceneChanged = iOnChanged;

    public SceneChanged? OnSceneChanged { get; }

    public int Count => _sceneCaches.Count;

    public List<ISceneInfo> SceneCaches => _sceneCaches;

    public ISceneInfo? ActivatedSceneInfo => _activatedSceneInfo ??= _sceneCaches.Find(info => info is { Valid: true, IsActive: true });

    public static IScenePool Create(SceneChanged? iOnChanged) => new ScenePool(iOnChanged);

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

    public ISceneInfo? GetSceneInfo(int iBuildIndex) =>
        iBuildIndex < 0 ? null : _sceneCaches.Find(info => info.Valid && info.BuildIndex == iBuildIndex);

    public ISceneInfo? GetSceneInfo(string iSceneName) =>
        string.IsNullOrEmpty(iSceneName) ? null : _sceneCaches.Find(info => info.Valid && info.SceneName == iSceneName);

    public ISceneInfo? GetSceneInfoByPath(string iPath) =>
        string.IsNullOrEmpty(iPath) ? null : _sceneCaches.Find(info => info.Valid && info.Path == iPath);

    public void ResetAllRemainsScenes()
    {
        foreach (var info in _sceneCaches)
            if (info.Valid)
                info.Remains = false;
    }

    public void ActivateScene(ISceneInfo? iSceneInfo)
    {
        if (iSceneInfo is null)
            Log.Error("场景信息为Null!");
        else if (!iSceneInfo.Valid)
            Log.Error($"无效场景信息!({Describe(iSceneInfo)} Mode:{iSceneInfo.Mode} PhysicsMode:{iSceneInfo.PhysicsMode})");
        else if (iSceneInfo.Target is { } scene)
            World.Activate(scene);
    }

    public void ActivateScene(int iBuildIndex) => Activate(SceneKey.Of(iBuildIndex));

    public void ActivateScene(string iSceneName) => Activate(SceneKey.Named(iSceneName));

    public void ActivateSceneByPath(string iScenePath) => Activate(SceneKey.At(iScenePath));

    private void Activate(SceneKey key)
    {
        if (key.FindIn(this) is { } info)
            ActivateScene(info);
        else
            Log.Error($"场景信息不存在!({key})");
    }

    /// <summary>Keeps a record unless there is one of the same key.</summary>
    private ISceneInfo? Append(SceneInfo? info)
    {
        if (info is not { Valid: true })
        {
            Log.Error("无效场景信息!");
            return null;
        }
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
        // The cells of the streamed world come and go all the time.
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

    /// <summary>Whether a record's scene is there: one that is used again still names its last one.</summary>
    private static bool HasScene(ISceneInfo info) => info.Target is { IsLoaded: true };

    /// <summary>Whether a record is a scene's, or none when they have nothing to be compared by.</summary>
    private static bool? IsSame(ISceneInfo info, Scene scene)
    {
        if (scene.Index != -1 && info.BuildIndexValid)
            return info.BuildIndex == scene.Index;
        if (scene.Path != "" && info.PathValid)
            return info.Path == scene.Path;
        return scene.Name == "" ? null : info.SceneName == scene.Name;
    }
}
