using System.Text.Json;
using QV.Core.Load;

public partial class ResLoaderBundle
{
    private readonly Dictionary<string, string[]> _dependList = [];
    private PackingStrategy? _strategy;

    /// <summary>Parses how folders are packed into bundles.</summary>
    public void LoadABStrategy(string text) => _strategy = new PackingStrategy(text);

    /// <summary>The name of the bundle that contains a path.</summary>
    public string? GetBundleName(string resPath, ResManager.ResType resType)
    {
        if (RUZUManager.HasBDID("ResLoaderBundle") && RUZUManager.BDBreak("ResLoaderBundle", "beforeGetBundleName", this, resPath))
            return RUZUManager.Instance!.saveRt.Target as string;
        return BundleName(resPath, resType, _strategy);
    }

    public static string BundleName(string resPath, ResManager.ResType resType, PackingStrategy? strategy) => resType switch
    {
        ResManager.ResType.Bundle => resPath,
        ResManager.ResType.Scene => PackingStrategy.BundleOfScene(resPath),
        _ => PackingStrategy.BundleOf(resPath, resType == ResManager.ResType.Template, strategy),
    };

    public string[]? GetDepends(string bundleName) => _dependList.Get(bundleName);

    /// <summary>Reads each bundle's dependencies from the bundle "Asset".</summary>
    public void GetDependList()
    {
        var setting = GameSetting.Instance;
        var folder = setting.isDownloadingFinish ? setting.abPatchAddress : setting.abAddressLocal;
        var manifest = Bundle.Open(folder + "Asset", "Asset", HotfixSetting.Instance.bundleKey)
            ?? throw new FileNotFoundException($"ResLoader::加载失败，请检查以下路径：\nabPatchAddress = {setting.abPatchAddress}\nabAddressLocal = {setting.abAddressLocal}");
        if (manifest.Load<TextAsset>("manifest") is { } list)
            foreach (var (name, dependencies) in JsonSerializer.Deserialize<Dictionary<string, string[]>>(list.Text)!)
                if (dependencies.Length > 0)
                    _dependList[name] = dependencies;
        manifest.Unload();
    }
}
