/// <summary>Templates of the installed content, for what must show when there is no bus, or nothing else that works.</summary>
internal static class OriginPack
{
    /// <summary>A template, or none when the content is damaged.</summary>
    public static Template? Load(string path)
    {
        var bundle = ResLoaderBundle.BundleName(path.ToLowerInvariant(), ResManager.ResType.Template, null)!;
        return Bundle.Open($"{Folders.Installed}/Asset/{bundle}", bundle, HotfixSetting.Instance.bundleKey)?.Load<Template>(path[(path.LastIndexOf('/') + 1)..]);
    }
}
