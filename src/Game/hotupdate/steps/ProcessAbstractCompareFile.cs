/// <summary>Compares what is installed with a description of what should be.</summary>
public abstract class ProcessAbstractCompareFile : HotfixProcessBase
{
    public override void Excute()
    {
        base.Excute();
        isShowPercentBar = false;
        name = Text(UpdateText.ComparingFiles);
        StartDownload();
    }

    protected abstract void StartDownload();

    protected abstract void AfterPatchDescDownload(byte[]? bytes);

    protected virtual void DownloadFail() => TellOfSilence(StartDownload);
}
