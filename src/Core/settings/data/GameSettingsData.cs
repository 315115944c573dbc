using QV.Core.Common;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Data;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>What describes a build of the game.</summary>
public class GameSettingsData : SAssetData, IGameSettingsData
{
    [GenericField("游戏名", GUIOperateOptions.GenericField)]
    public string? gameName;

    [GenericField("包名", GUIOperateOptions.GenericField)]
    public string? buildId;

    [GenericField("测试版", GUIOperateOptions.GenericField)]
    public bool isDebug;

    [GenericField("加密", GUIOperateOptions.GenericField)]
    public bool encryption;

    [GenericField("平台", GUIOperateOptions.GenericField)]
    public PlatformType platform = PlatformType.Android;

    [GroupView("加载池", GUIOperateOptions.GroupView)]
    public LoadPoolSizeSettings loadPoolSize = new();

    [GroupView("下载", GUIOperateOptions.GroupView)]
    public DownloadSettingsData download = new();

    [ListView("服务器", "serverId", GUIOperateOptions.ServersView)]
    public ServersSettingsData servers = new();

    public virtual string? GameName => gameName;
    public virtual string? BuildId => buildId;
    public virtual bool IsDebug => isDebug;
    public virtual bool Encryption { get => encryption; internal set => encryption = value; }
    public virtual LoadPoolSizeSettings LoadPoolSize => loadPoolSize;
    public virtual DownloadSettingsData Download => download;
    public virtual bool Downloaded { get => download.Downloaded; private set => download.Downloaded = value; }
    public virtual ServersSettingsData Servers => servers;
    public PlatformType Platform => platform;

    public virtual void MarkAsDownloaded() => Downloaded = true;

    public virtual void UnMarkAsDownloaded() => Downloaded = false;

    public override void Clear()
    {
        base.Clear();
        gameName = buildId = null;
        isDebug = encryption = false;
        loadPoolSize.Clear();
        download.Clear();
        servers.Clear();
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IGameSettingsData other)
            return;
        gameName = UpdateValue(gameName, other.GameName, import);
        buildId = UpdateValue(buildId, other.BuildId, import);
        isDebug = UpdateValue(isDebug, other.IsDebug, import);
        encryption = UpdateValue(encryption, other.Encryption, import);
        UpdateNested(loadPoolSize, other.LoadPoolSize, import);
        UpdateNested(download, other.Download, import);
        UpdateNested(servers, other.Servers, import);
    }
}
