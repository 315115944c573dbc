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

    /// <summary>Tells of trouble that can only be agreed to.</summary>
    protected void Tell(UpdateText text, Action then) => _hotfixController.tipsView!.OnlyConformTips(Text(text), Text(UpdateText.Confirm), then);

    /// <summary>Nobody answers: the player may ask again, or play with what there is.</summary>
    protected void TellOfSilence(Action askAgain) => _hotfixController.tipsView!.Tips(
        Text(UpdateText.NoAnswer), Text(UpdateText.Confirm), Text(UpdateText.Cancel), askAgain, () => ChangeState(-1), false);

    /// <summary>Keeps the three versions where the next start finds them.</summary>
    protected void WriteVersions(string patch, string package, string downloading)
    {
        // Half a file would be taken for none, and everything fetched again.
        var fresh = _setting.versionFilePath + ".new";
        File.WriteAllLines(fresh, [patch, package, downloading]);
        File.Move(fresh, _setting.versionFilePath, overwrite: true);
    }
}
