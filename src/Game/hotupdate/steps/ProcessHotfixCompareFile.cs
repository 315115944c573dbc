/// <summary>Fetches the descriptions of the servers' versions, and lists which files are missing here.</summary>
public class ProcessHotfixCompareFile : ProcessAbstractCompareFile
{
    public VO_hotfixDesc? packageDic;

    protected override void StartDownload()
    {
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

    private void Fetch(string version, string digest, Action<byte[]> then) => _hotfixController.RoutineReg(
        FileTool.Download($"{_hotfixController.ServerFolder}{version}/{_setting.hashListName}", then, DownloadFail, digest));
}
