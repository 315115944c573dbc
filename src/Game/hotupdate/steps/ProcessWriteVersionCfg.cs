/// <summary>Records that the new version is installed.</summary>
public class ProcessWriteVersionCfg : HotfixProcessBase
{
    public override void Excute()
    {
        base.Excute();
        isShowPercentBar = false;
        name = Text(UpdateText.WritingVersion);
        try
        {
            WriteVersions(_setting.serverPatchVersion, _setting.packageVersion, _setting.serverPatchVersion);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure.Message);
            Tell(UpdateText.VersionFailed, GameLoop.Quit);
            return;
        }
        GameSetting.Instance.version = _setting.serverPatchVersion;
        Finish();
    }
}
