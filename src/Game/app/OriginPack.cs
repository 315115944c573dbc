/// <summary>Templates of the installed content, for screens that must show without a bus or after a failure.</summary>
internal static class OriginPack
{
    /// <summary>A template, or none when the content is damaged.</summary>
    public static Template? Load(string path)
    {
        var bundle = ResLoaderBundle.BundleName(path.ToLowerInvariant(), ResManager.ResType.Template, null)!;
        var name = path[(path.LastIndexOf('/') + 1)..];
        Template? Find() => Bundle.Open($"{Folders.Installed}/Asset/{bundle}", bundle, HotfixSetting.Instance.bundleKey)?.Load<Template>(name);
        var found = Find();
        if (found is null || IsWhole(found))
            return found;
        // A scene change or an update has unloaded its textures, so the cached template is of no use.
        Bundle.Get(bundle)!.Unload();
        return Find();
    }

    private static bool IsWhole(Template template) =>
        template.Root.GetAllBelow<Image>(includeInactive: true).All(static image => image.Sprite is not { } sprite || Alive(sprite.Texture));
}
