/// <summary>A step of the hot update.</summary>
public class HotfixProcessBase : ProcessBase
{
    protected HotfixSetting _setting = null!;
    protected HotfixController _hotfixController = null!;

    public override void Init()
    {
        base.Init();
        (name, _setting, _hotfixController) = ("", HotfixSetting.Instance, HotfixController.Instance!);
    }

    protected string Text(UpdateText text) => _hotfixController.Text(text);

    /// <summary>Shows a message that the player can only confirm.</summary>
    protected void Tell(UpdateText text, Action then) => _hotfixController.tipsView!.OnlyConformTips(Text(text), Text(UpdateText.Confirm), then);

    /// <summary>Reports that no server answers: the player may retry, or play with the installed version.</summary>
    protected void TellOfSilence(Action retry) => _hotfixController.tipsView!.Tips(
        Text(UpdateText.NoAnswer), Text(UpdateText.Confirm), Text(UpdateText.Cancel), retry, () => ChangeState(-1), false);

    /// <summary>Stores the three versions for the next start.</summary>
    protected void WriteVersions(string patch, string package, string downloading)
    {
        // A half-written file would count as missing, and everything would be downloaded again.
        var fresh = _setting.versionFilePath + ".new";
        File.WriteAllLines(fresh, [patch, package, downloading]);
        KeptFile.Replace(_setting.versionFilePath, fresh);
    }
}
