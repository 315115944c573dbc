/*
 * Stores the addresses and tuning for downloads, with defaults for all but the addresses. The
 * limits in the attributes serve the editor; Create and the fields take any number. Clear and
 * CopyValues both pass over retry, so a record's own number of retries outlives a reset or a copy.
 */
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>Where and how resources are downloaded.</summary>
public sealed class DownloadSettingsData : JsonData<DownloadSettingsData>, IDownloadSettingsData
{
    [GenericField("地址", GUIOperateOptions.GenericField)]
    public string? url;

    [GenericField("备用地址", GUIOperateOptions.GenericField)]
    public string? bakUrl;

    [IntSlideMinMax("线程数", 3, 10, null, GUIOperateOptions.MinMaxField)]
    public int threaderNum = 5;

    [IntSlideMinMax("重试次数", 3, 10, null, GUIOperateOptions.MinMaxField)]
    public int retry = 3;

    [GenericField("断点续传", GUIOperateOptions.GenericField)]
    public bool brokenDownload = true;

    [GenericField("后台下载", GUIOperateOptions.GenericField)]
    public bool background = true;

    [IntSlideMinMax("缓冲大小", 1024, 4096, null, GUIOperateOptions.MinMaxField)]
    public int buffer = 2048;

    /// <summary>
    /// Shown read-only in the editor; code sets it through Downloaded.
    /// </summary>
    [GenericField("已下载", GUIOperateOptions.ReadOnlyGenericField)]
    public bool downloaded;

    /// <summary>
    /// The main address alone decides; a record with only bakUrl isn't valid.
    /// </summary>
    public override bool Valid => !string.IsNullOrEmpty(url);

    public string? Url => url;
    public string? BakUrl => bakUrl;
    public int ThreaderNum => threaderNum;
    public int Retry => retry;
    public bool BrokenDownload => brokenDownload;
    public bool Background => background;
    public int Buffer => buffer;
    public bool Downloaded { get => downloaded; set => downloaded = value; }

    /// <summary>
    /// The other fields keep their initial values: 3 retries, a buffer of 2048 and both switches
    /// on.
    /// </summary>
    public static DownloadSettingsData Create(string? url, int threads) => new() { url = url, threaderNum = threads };

    // Keeps the number of retries, which is a setting of this machine.
    public override void Clear()
    {
        base.Clear();
        url = bakUrl = null;
        // These values repeat the field initializers, so change both together, or a cleared record
        // would differ from a new one.
        threaderNum = 5;
        brokenDownload = background = true;
        buffer = 2048;
        downloaded = false;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IDownloadSettingsData other)
            return;
        url = UpdateValue(url, other.Url, import);
        bakUrl = UpdateValue(bakUrl, other.BakUrl, import);
        // No line for retry follows: if this record has 3 and the other has 8, it stays at 3.
        threaderNum = UpdateValue(threaderNum, other.ThreaderNum, import);
        brokenDownload = UpdateValue(brokenDownload, other.BrokenDownload, import);
        background = UpdateValue(background, other.Background, import);
        buffer = UpdateValue(buffer, other.Buffer, import);
        downloaded = UpdateValue(downloaded, other.Downloaded, import);
    }
}
