namespace tarn.home;

public partial class TimelineManager
{
    private readonly Dictionary<string, SkeletonData> _wardrobes = [];

    /// <summary>The actor's skin with all clothes that it wears.</summary>
    private Skin? _sourceSkin;

    /// <summary>Replaces an actor's skeleton.</summary>
    public void ReplaceActor(string timeLinePath, string path, string actor)
    {
        if (GetTimeLineByPath(timeLinePath) is not { isRunning: true } line)
            return;
        if (!Alive(line.go))
        {
            Log.Error("timeline尚未加载");
            return;
        }
        if (line.go.Find(path) is not { } node)
        {
            Log.Error($"没有{path}这个节点");
            return;
        }
        if (node.GetBelow<SkeletonRenderer>(includeInactive: true) is not { } figure)
        {
            Log.Error($"{path}这个节点没有骨骼动画组件");
            return;
        }
        figure.Data = Resources.GetSkeletonData(actor, line);
        line.lstActorResPath.Add(actor);
    }

    public void ReplaceAllActors(string timeLinePath, string[] path, string[] actor)
    {
        if (path.Length != actor.Length)
            return;
        for (var index = 0; index < path.Length; index++)
            ReplaceActor(timeLinePath, path[index], actor[index]);
    }

    public void ReplaceConductor(string timeLinePath, string path, string skelDataPath)
    {
        if (FindNode(timeLinePath, path)?.GetBelow<SkeletonRenderer>(includeInactive: true) is not { } figure)
            return;
        var line = data[timeLinePath];
        figure.Data = Resources.GetSkeletonData(skelDataPath, line);
        line.lstActorResPath.Add(skelDataPath);
    }

    /// <summary>Puts clothes on an actor, or takes them off.</summary>
    public void RefreshSkin(string timeLinePath, string path, string targetSkinDataPath, string targetSkinName, bool takeOn)
    {
        if (targetSkinDataPath == "" || targetSkinName == "" || GetTimeLineByPath(timeLinePath) is not { isRunning: true })
            return;
        if (FindNode(timeLinePath, path)?.Get<SkeletonRenderer>()?.Skeleton is not { } actor || FindWardrobe(targetSkinDataPath) is not { } wardrobe)
            return;
        if (wardrobe.FindSkin(targetSkinName) is not { } clothes)
        {
            Log.Error($"{targetSkinDataPath}找不到名称为{targetSkinName}皮肤");
            return;
        }
        if (_sourceSkin is null)
        {
            _sourceSkin = new Skin("custom");
            _sourceSkin.Add(actor.Data.DefaultSkin);
        }
        if (takeOn)
            _sourceSkin.Add(clothes);
        else
            _sourceSkin.Remove(clothes);
        actor.Skin = _sourceSkin;
    }

    private SkeletonData? FindWardrobe(string path)
    {
        if (!_wardrobes.TryGetValue(path, out var found))
        {
            if (Resources.GetSkeletonData(path, this) is not { } loaded)
            {
                Log.Error($"{path}找不到骨骼数据");
                return null;
            }
            _wardrobes[path] = found = loaded;
        }
        if (Alive(found))
            return found;
        Log.Error($"{path}资源被错误卸载");
        return null;
    }

    private SceneObject? FindNode(string timeLinePath, string path) =>
        path != "" && GetTimeLineByPath(timeLinePath)?.go is { } go && Alive(go) ? go.Find(path.Replace('.', '/')) : null;
}
