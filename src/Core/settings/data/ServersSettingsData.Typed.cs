using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Extend;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The servers, of which one is connected.</summary>
public abstract class ServersSettingsData<TServers, TServer> : ListJsonData<TServers, TServer>, IServersSettingsData<TServer>
    where TServers : JsonData
    where TServer : JsonData, IServerSettingsData, IListElement, IEquatable<TServer>
{
    public virtual TServer? CurServer => list.Find(server => server is { Valid: true, Connected: true });

    /// <summary>Marks one server as connected and all others as disconnected, even if the one isn't found.</summary>
    public virtual bool SwitchServer(string? serverId)
    {
        if (string.IsNullOrEmpty(serverId))
        {
            this.Error("MarkConnect():The server id is null or empty!");
            return false;
        }
        if (list.Count == 0)
        {
            this.Error("MarkConnect():There is no server exist!");
            return false;
        }
        var found = false;
        foreach (var server in list.Where(server => server is { Valid: true }))
        {
            if (server.ServerId == serverId)
            {
                server.Connect();
                found = true;
            }
            else
            {
                server.Disconnect();
            }
        }
        if (!found)
            this.Error("MarkConnect():There is no server exist!(ServerId:{0})", serverId);
        return found;
    }
}
