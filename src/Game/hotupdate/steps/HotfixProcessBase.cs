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

    /// <summary>Keeps the three versions where the next start finds them.</summary>
    protected void WriteVersions(string patch, string package, string downloading) =>
        File.WriteAllLines(_setting.versionFilePath, [patch, package, downloading]);
}
