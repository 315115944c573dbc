using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Usage;
using QV.Core.Settings.Protocol;
using QV.Core.Utils;

namespace QV.Core.Settings.Data;

/// <summary>A server that the game can connect to.</summary>
[ListElement("服务器", "serverId")]
public class ServerSettingsData : JsonData<ServerSettingsData>, IServerSettingsData, IListElement, IEquatable<ServerSettingsData>
{
    [GenericField("编号", GUIOperateOptions.GenericField)]
    public string? serverId;

    [GenericField("类型", GUIOperateOptions.GenericField)]
    public ServerType type;

    [GenericField("地址", GUIOperateOptions.GenericField)]
    public string? address;

    [GenericField("端口", GUIOperateOptions.GenericField)]
    public int port;

    [GenericField("登录端口", GUIOperateOptions.GenericField)]
    public int loginPort;

    [GenericField("已连接", GUIOperateOptions.ReadOnlyGenericField)]
    public bool connected;

    public override bool Valid => !string.IsNullOrEmpty(serverId) && !string.IsNullOrEmpty(address) && port > 0 && loginPort > 0;

    public virtual string? ServerId => serverId;
    public virtual ServerType Type => type;
    public virtual string? Address => address;
    public virtual int Port => port;
    public virtual int LoginPort => loginPort;
    public virtual bool Connected => connected;
    public virtual string Key => serverId ?? "";

    public virtual void Connect() => connected = true;

    public virtual void Disconnect() => connected = false;

    public override void Clear()
    {
        base.Clear();
        serverId = address = null;
        type = ServerType.Dev;
        port = loginPort = 0;
        connected = false;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IServerSettingsData other)
            return;
        serverId = UpdateValue(serverId, other.ServerId, import);
        type = UpdateValue(type, other.Type, import);
        address = UpdateValue(address, other.Address, import);
        port = UpdateValue(port, other.Port, import);
        loginPort = UpdateValue(loginPort, other.LoginPort, import);
        connected = UpdateValue(connected, other.Connected, import);
    }

    /// <summary>Whether it is the same server, connected or not.</summary>
    public virtual bool Equals(ServerSettingsData? settings) =>
        settings is { Valid: true }
        && !UtilsString.Diff(serverId, settings.serverId)
        && !UtilsString.Diff(address, settings.address)
        && (type, port, loginPort) == (settings.type, settings.port, settings.loginPort);

    public override bool Equals(object? obj) => Equals(obj as ServerSettingsData);

    public override int GetHashCode() => HashCode.Combine(serverId ?? "", address ?? "", type, port, loginPort);
}
