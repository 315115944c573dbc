using System.Runtime.ExceptionServices;
using as3.loomMVC.ui.utils;
using QV.Core.Network.Download.Data;

/// <summary>Asks the player, then downloads everything that is missing and installs it.</summary>
public class ProcessDownloadPatch : HotfixProcessBase
{
    private HotfixThread _hotfixThread = null!;

    public override void Excute()
    {
        base.Excute();
        (_percent, name, _hotfixThread) = (0, Text(UpdateText.Downloading), _hotfixController.hotfixThread);
        CheckWifi();
    }

    public void CheckWifi()
    {
        var total = _hotfixController.GetPatchDownloadSize(true, true);
        if (total == 0)
        {
            Install();
            return;
        }
        void Start() => _hotfixController.Try(StartDownloadPackage);
        string Ask(UpdateText text) => Text(text).Replace("%d", ObjectUtils.getSizeString(total, 2) + "B");
        var tips = _hotfixController.tipsView!;
        if (Tool.CheckNetwork() == 1)
            tips.Tips(Ask(UpdateText.DownloadOnMobile), Text(UpdateText.Confirm), Text(UpdateText.Cancel), Start, DownloadCancel, false);
        else
            // Without a network the download fails, which is reported then.
            tips.OnlyConformTips(Ask(UpdateText.DownloadOnWifi), Text(UpdateText.Confirm), Start);
    }

    public void StartDownloadPackage()
    {
        if (!_hotfixController.HasRoom())
        {
            _hotfixController.TellOfDisk("there is no room for the update");
            return;
        }
        var keys = _hotfixController.toDownloadPackageList.Concat(_hotfixController.toDownloadPatchList);
        Directory.CreateDirectory(_setting.localPatchPath_l);
        _hotfixThread.downloadInfos = [.. keys.Select(Target)];
        _hotfixThread.Init(Install);
        _hotfixThread.isSwitchThread = true;
        _hotfixThread.StartDownload();
    }

    public void DownloadCancel() => _hotfixController.RestartGameAsync();

    private void Install()
    {
        _hotfixThread.isSwitchThread = false;
        _percent = 1;
        name = OriginTexts.Find("installing") ?? "";
        Engine.Background.Run(_hotfixController.InstallPacks, task => _hotfixController.Try(() => AfterInstall(HotfixController.CauseOf(task))));
    }

    private void AfterInstall(Exception? failure)
    {
        if (failure is not null)
            ExceptionDispatchInfo.Throw(failure);
        Finish();
    }

    private DownloadInfo Target(string key)
    {
        key = key.Replace('\\', '/');
        var file = _setting.tempDownloadPath_l + key;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return DownloadInfo.Create(_hotfixController.ServerFolder + key, key[..key.IndexOf('/')], file, _setting.localPatchPath_l,
            _hotfixController.GetPatchSizeByPath(key), _hotfixController.GetPatchHashByPath(key)) as DownloadInfo
            ?? throw new InvalidDataException($"The description of '{key}' lacks its size or check value.");
    }
}
