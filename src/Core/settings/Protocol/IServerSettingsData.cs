namespace QV.Core.Settings.Protocol;

/// <summary>A server that the game can connect to.</summary>
public interface IServerSettingsData
{
    string? ServerId { get; }
    ServerType Type { get; }
    string? Address { get; }
    int Port { get; }
    int LoginPort { get; }
    bool Connected { get; }

    void Connect();
    void Disconnect();
}
