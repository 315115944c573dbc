namespace QV.Core.Settings.Protocol;

/// <summary>The servers, of which one is connected.</summary>
public interface IServersSettingsData<TServer>
{
    TServer? CurServer { get; }

    bool SwitchServer(string? serverId);
}
