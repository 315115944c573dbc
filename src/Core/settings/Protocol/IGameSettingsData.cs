/*
 * Gathers a build's identity, its flags and the nested settings for pools, downloads and servers;
 * Downloaded can only be read here, beside two methods for marking and unmarking.
 */
using QV.Core.Settings.Data;

namespace QV.Core.Settings.Protocol;

/// <summary>What describes a build of the game.</summary>
public interface IGameSettingsData
{
    string? GameName { get; }
    string? BuildId { get; }
    bool IsDebug { get; }
    bool Encryption { get; }
    LoadPoolSizeSettings LoadPoolSize { get; }
    DownloadSettingsData Download { get; }
    bool Downloaded { get; }
    ServersSettingsData Servers { get; }

    void MarkAsDownloaded();
    void UnMarkAsDownloaded();
}
