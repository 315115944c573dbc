/// <summary>The paths of resources as single files, for tools that work without bundles. The game doesn't use this.</summary>
public static class ResLoaderEditor
{
    private static readonly Dictionary<Type, string> Extensions = new()
    {
        [typeof(Template)] = ".prefab",
        [typeof(SkeletonData)] = ".asset",
        [typeof(AnimationSet)] = ".controller",
        [typeof(Sprite)] = ".png",
        [typeof(Texture)] = ".png",
        [typeof(TextAsset)] = ".txt",
        [typeof(AudioMixer)] = ".mixer",
        [typeof(Material)] = ".mat",
        [typeof(AudioClip)] = ".mp3",
        [typeof(VideoClip)] = ".mp4",
        [typeof(Mesh)] = ".mesh",
        [typeof(Shader)] = ".shader",
    };

    public static string GetFinalPath(string path, Type type)
    {
        if (!Extensions.TryGetValue(type, out var extension))
            Log.Error("未知素材类型：" + type.Name);
        if (type == typeof(Template) && path.EndsWith(".fbx", StringComparison.Ordinal))
            extension = "";
        return "Assets\\" + (GameSetting.Instance.resAddress + path).Replace('/', '\\') + extension;
    }
}
