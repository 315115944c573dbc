/// <summary>Downloads the descriptions of the servers' versions, and lists the files that are missing here.</summary>
public class ProcessHotfixCompareFile : ProcessAbstractCompareFile
{
    public VO_hotfixDesc? packageDic;

    protected override void StartDownload()
    {
        packageDic = null;
        if (Tool.CheckVersion(_setting.serverPackageVersion, _setting.version))
            Fetch(_setting.serverPackageVersion, _setting.packageMD5, AfterPackageDicDownload);
        else
            DownloadPatch();
    }

    protected void AfterPackageDicDownload(byte[] bytes)
    {
        packageDic = _hotfixController.CreatePatchHashList("package", bytes);
        DownloadPatch();
    }

    protected void DownloadPatch()
    {
        if (_setting.serverPatchVersion == _setting.serverPackageVersion)
            AfterPatchDescDownload(null);
        else
            Fetch(_setting.serverPatchVersion, _setting.patchMD5, AfterPatchDescDownload);
    }

    protected override void AfterPatchDescDownload(byte[]? bytes)
    {
        var patch = bytes is null ? null : _hotfixController.CreatePatchHashList("patch", bytes);
        _hotfixController.isNeedHotfix = patch is not null || packageDic is not null;
        if (_hotfixController.isNeedHotfix)
            _hotfixController.CompareFileList(patch, packageDic);
        ChangeState(true);
    }

    // The signed list is downloaded first: a file that isn't in it is never read.
    private void Fetch(string version, string digest, Action<byte[]> then)
    {
        if (!PublisherSignature.IsKnown)
            Fetch(version, _setting.hashListName, digest, then);
        else
            Fetch(version, SignedList.FileName, "", signed =>
            {
                if (SignedList.Open(signed, version) is { } list)
                    FetchSigned(version, digest, list, then);
                else
                    _hotfixController.Refuse($"The publisher hasn't signed the list of version {version}.");
            });
    }

    private void FetchSigned(string version, string digest, SignedList list, Action<byte[]> then) => Fetch(version, _setting.hashListName, "", description =>
    {
        _hotfixController.signedLists[version] = list;
        if (!list.Holds(_setting.hashListName, new MemoryStream(description)))
            _hotfixController.Refuse($"The description of version {version} isn't the one that the publisher has signed.");
        else if (digest != "" && digest != HashTool.CreateMD5(description))
            DownloadFail();
        else
            then(description);
    });

    private void Fetch(string version, string file, string digest, Action<byte[]> then) =>
        _hotfixController.RoutineReg(FileTool.DownloadList(FileTool.PastCaches($"{_hotfixController.ServerFolder}{version}/{file}"), then, DownloadFail, digest));
}
