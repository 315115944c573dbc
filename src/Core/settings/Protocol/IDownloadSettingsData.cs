/*
 * Gives read access to the download options; Downloaded alone can also be set, to record the
 * state.
 */
namespace QV.Core.Settings.Protocol;

/// <summary>Where and how resources are downloaded.</summary>
public interface IDownloadSettingsData
{
    string? Url { get; }
    string? BakUrl { get; }
    int ThreaderNum { get; }
    int Retry { get; }
    bool BrokenDownload { get; }
    bool Background { get; }
    int Buffer { get; }
    bool Downloaded { get; set; }
}
