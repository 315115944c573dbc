/// <summary>Decides whether something has to be downloaded, or even a newer program is needed.</summary>
public class ProcessHotfixCheckVersion : ProcessAbstractCheckVersion
{
    protected override void AfterIndexLoadedInner(IndexData entry)
    {
        (_setting.patchMD5, _setting.packageMD5) = (entry.patchMD5, entry.packageMD5);
        _hotfixController.isResetApp = entry.isResetApp;
        RUZUManager.InitInstance();
        if (entry.ruzu != "")
            RUZUManager.Instance!.loadEncLmfB64("index", entry.ruzu);
        if (RUZUManager.BDBreak("ProcessHotfixCheckVersion", "beforeAfterIndexDownload", this, _setting))
            return;
        KeepVersions();
        if (Tool.IsUpdateClient(_setting.serverPatchVersion, _setting.packageVersion))
            Tell(UpdateText.NewGameNeeded, UpdateClient);
        else
            ChangeState(Tool.CheckVersion(_setting.serverPatchVersion, _setting.version) && IsAdmitted(_setting.serverPatch_l));
    }

    public void UpdateClient() => GameLoop.Quit();
}
