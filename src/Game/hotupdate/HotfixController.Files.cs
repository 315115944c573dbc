using QV.Core.Utils;

/// <summary>Which files are missing, and which are no longer needed.</summary>
public partial class HotfixController
{
    // Texts unpack to several times the size of their pack, and the player's saves need room meanwhile.
    internal static long reserve = 1 << 26;

    // Keyed by the version's folder and the file's path.
    private readonly Dictionary<string, VO_hotfixDescFileInfo> _packageFiles = [];
    private readonly Dictionary<string, VO_hotfixDescFileInfo> _patchFiles = [];

    /// <summary>The files that the publisher has signed, by version.</summary>
    internal readonly Dictionary<string, SignedList> signedLists = [];

    public List<string> toDownloadPatchList = [];
    public List<string> toDownloadPackageList = [];
    public List<string> toDeleteList = [];

    public void LoadOriginPackText() => textList = [.. OriginTexts.Lines().Select(line => line.Text)];

    /// <summary>Settings such as "VideoPath=a#b": a name and its values.</summary>
    public void LoadConfigFile()
    {
        var patched = _setting.localPatchPath_l + _setting.configFile;
        var file = File.Exists(patched) ? patched : _setting.inPackageAssetsPath_l + _setting.configFile;
        foreach (var line in OriginTexts.LinesOf(file))
            if (line.IndexOf('=') is > 0 and var mark)
                // An update may have brought a name twice, and only the next one can mend that.
                configDic.TryAdd(line[..mark], [.. line[(mark + 1)..].Split('#').Where(value => !string.IsNullOrWhiteSpace(value))]);
    }

    public VO_hotfixDesc CreatePatchHashList(string name, byte[] bytes)
    {
        if (GameSetting.Instance.logSwitch_hotfix)
            Log.Info($"{name}Desc解析前体积{bytes.Length}");
        return VO_hotfixDesc.Deserilize(name, VO_hotfixDesc.Uncomparess(bytes));
    }

    public uint GetPatchHashByPath(string key) => Find(key).crc;

    public int GetPatchSizeByPath(string key) => Find(key).size;

    public ulong GetPatchDownloadSize(bool countPatch, bool countPackage) =>
        (countPatch ? Sum(toDownloadPatchList, _patchFiles) : 0) + (countPackage ? Sum(toDownloadPackageList, _packageFiles) : 0);

    /// <summary>Lists the files that are missing, or differ from a description.</summary>
    public void CompareFileList(VO_hotfixDesc? patchDesc, VO_hotfixDesc? packageDesc)
    {
        toDownloadPatchList.Clear();
        toDownloadPackageList.Clear();
        toDeleteList.Clear();
        _patchFiles.Clear();
        _packageFiles.Clear();
        WarnOfVersions(patchDesc, packageDesc);
        if (packageDesc is not null)
            FindStaleFiles(patchDesc, packageDesc);
        foreach (var file in patchDesc?.files.Values.Where(file => file.crc != 0 && !IsHere(file.path, file.size, file.crc)) ?? [])
            Schedule(_setting.serverPatchVersion, file, toDownloadPatchList, _patchFiles);
        if (packageDesc is not null)
            SchedulePacks(patchDesc, packageDesc);
        ClearLeftovers();
        if (GameSetting.Instance.logSwitch_hotfix)
            Log.Info($"patch={toDownloadPatchList.Count}, package={toDownloadPackageList.Count}, {GetPatchDownloadSize(true, true)}B");
    }

    /// <summary>Verifies all downloads, and only then installs them: the program's own packs first, the newer patches over them.</summary>
    /// <exception cref="InvalidDataException">A file isn't what the publisher has signed, or is no pack.</exception>
    public void InstallPacks()
    {
        var keys = _packageFiles.Keys.Concat(_patchFiles.Keys).ToArray();
        if (PublisherSignature.IsKnown && Array.FindAll(keys, key => !IsSigned(key)) is [var first, ..] forged)
        {
            // The next start downloads only these again.
            Array.ForEach(forged, key => File.Delete(_setting.tempDownloadPath_l + key));
            throw new InvalidDataException($"'{first}' isn't what the publisher has signed.");
        }
        try
        {
            var written = _install.Add(keys.Select(key => _setting.tempDownloadPath_l + key), toDeleteList.Select(NameOf), _setting.tempDownloadPath_l + "Unpacked");
            // The list was made before the contents of the packs were known.
            toDeleteList.RemoveAll(file => written.Contains(NameOf(file)));
        }
        catch (Exception failure) when (failure is not (IOException or UnauthorizedAccessException))
        {
            // Installing them again would fail in the same way. Signed ones have been verified, so another download would bring the same.
            Delete(PublisherSignature.IsKnown ? ClearLeftovers : DiscardDownloads);
            throw;
        }
        DiscardDownloads();
    }

    /// <summary>Whether the disk has room for what is missing of the packs, and for their contents.</summary>
    public bool HasRoom() =>
        HasRoom(_packageFiles.Concat(_patchFiles).Sum(pack => 2L * pack.Value.size - UtilsIo.GetFileSize(_setting.tempDownloadPath_l + pack.Key)));

    private static bool HasRoom(long needed)
    {
        try
        {
            return new DriveInfo(Folders.Persistent).AvailableFreeSpace - reserve > needed;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or ArgumentException)
        {
            // The free space of some folders can't be determined.
            return true;
        }
    }

    private void DiscardDownloads() => Delete(() => FileTool.CleanDirectory(_setting.tempDownloadPath_l));

    // Another program may hold a file.
    private static void Delete(Action files)
    {
        try
        {
            files();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure.Message);
        }
    }

    private bool IsSigned(string key)
    {
        using var file = File.OpenRead(_setting.tempDownloadPath_l + key);
        var name = key.IndexOf('/') + 1;
        return signedLists[key[..(name - 1)]].Holds(key[name..], file);
    }

    private string NameOf(string file) => Path.GetRelativePath(_setting.localPatchPath_l, file).Replace('\\', '/');

    private static ulong Sum(List<string> keys, Dictionary<string, VO_hotfixDescFileInfo> files) =>
        (ulong)keys.Sum(key => (long)files.GetValueOrDefault(key).size);

    private VO_hotfixDescFileInfo Find(string key) => _patchFiles.TryGetValue(key, out var file) ? file : _packageFiles.GetValueOrDefault(key);

    // What an interrupted update has downloaded is kept, partial files too.
    private void Schedule(string version, VO_hotfixDescFileInfo file, List<string> keys, Dictionary<string, VO_hotfixDescFileInfo> files)
    {
        var key = $"{version}/{file.path}";
        if (files.TryAdd(key, file) && !IsWhole(_setting.tempDownloadPath_l + key, file.size, file.crc))
            keys.Add(key);
    }

    private bool IsHere(string path, int size, uint crc) => IsWhole(_setting.localPatchPath_l + path, size, crc);

    // Only bundles have a checksum in their pack's list. All other files count as changed.
    private static bool IsWhole(string path, int size, uint crc) =>
        crc != 0 && new FileInfo(path) is { Exists: true } file && file.Length == size && HashTool.CreateTarnCRCByFilePath(path) == crc;

    private void ClearLeftovers()
    {
        var root = _setting.tempDownloadPath_l;
        foreach (var file in Directory.Exists(root) ? Directory.GetFiles(root, "*", SearchOption.AllDirectories) : [])
            if (Path.GetRelativePath(root, file).Replace('\\', '/') is var key && !_packageFiles.ContainsKey(key) && !_patchFiles.ContainsKey(key))
                File.Delete(file);
    }

    private void FindStaleFiles(VO_hotfixDesc? patch, VO_hotfixDesc package)
    {
        var root = _setting.localPatchPath_l;
        if (!Directory.Exists(root + "Asset"))
            return;
        foreach (var file in Directory.EnumerateFiles(root + "Asset", "*.asset", SearchOption.AllDirectories))
        {
            var path = NameOf(file);
            if (package.jabItemInfoDic?.ContainsKey(path) != true && patch?.files.ContainsKey(path) != true)
                toDeleteList.Add(file);
        }
    }

    // A pack is downloaded as a whole when one of its files is missing.
    private void SchedulePacks(VO_hotfixDesc? patch, VO_hotfixDesc package)
    {
        var missing = (package.jabItemInfoDic?.Values ?? Enumerable.Empty<JABProcessor.VO_JABFileItemInfo>())
            .Where(item => patch?.files.ContainsKey(item.path) != true && !IsHere(item.path, item.uncSize > 0 ? item.uncSize : item.size, item.crc))
            .Select(item => item.jabName);
        foreach (var name in missing.Concat(package.compressedJabNames).Distinct().ToArray())
            Schedule(_setting.serverPackageVersion,
                package.files.TryGetValue(name, out var pack) ? pack : throw new InvalidDataException($"packageDesc格式错误，找不到{name}的文件字典"),
                toDownloadPackageList, _packageFiles);
    }

    private void WarnOfVersions(VO_hotfixDesc? patch, VO_hotfixDesc? package)
    {
        const string Hint = "不一致，可能导致错误，如果这是测试原因修改文件夹名请忽视";
        void Warn(bool isWrong, string text)
        {
            if (isWrong)
                Log.Warning("Hotfix::" + text);
        }
        var (patchFolder, packageFolder) = (_setting.serverPatchVersion, _setting.serverPackageVersion);
        if (patch is not null)
            Warn(patch.patchVersion != patchFolder, $"patchDesc内置版本{patch.patchVersion}与其所在文件夹{patchFolder}{Hint}");
        if (package is null)
            return;
        Warn(package.baseVersion != packageFolder, $"packageDesc内置母包版本{package.baseVersion}与其所在文件夹{packageFolder}{Hint}");
        Warn(package.patchVersion != packageFolder, $"packageDesc内置版本{package.patchVersion}与其所在文件夹{packageFolder}{Hint}");
        Warn(package.patchVersion != package.baseVersion, $"packageDesc作为母包描述文件，补丁版本和母包版本不一致：{package.patchVersion} <> {package.baseVersion}");
        Warn(patch is not null && patch.baseVersion != package.patchVersion, $"patchDesc需要母包版本{patch?.baseVersion}，当前packageDesc的版本是{package.patchVersion}");
    }
}
