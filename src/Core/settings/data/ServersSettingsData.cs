namespace QV.Core.Settings.Data;

/// <summary>The game's servers.</summary>
public sealed class ServersSettingsData : ServersSettingsData<ServersSettingsData, ServerSettingsData>
{
    public static ServersSettingsData Create() => new();
}
