using QV.Core.Load.Protocol.Data;

namespace QV.Core.Utils;

/// <summary>Events about load records, for tools; the loading code raises them.</summary>
public static class UtilsLoad
{
    public delegate void AssetLoadNotify(NotifyLoadEvent iEvent, IAssetInfo iAssetInfo);

    public delegate void EntityLoadNotify(NotifyLoadEvent iEvent, IEntityInfo iEntityInfo);

    public static event AssetLoadNotify AssetNotify = (_, _) => { };

    public static event EntityLoadNotify EntityNotify = (_, _) => { };

    public static void Notify(NotifyLoadEvent iEvent, IAssetInfo iAssetInfo) => AssetNotify(iEvent, iAssetInfo);

    public static void Notify(NotifyLoadEvent iEvent, IEntityInfo iEntityInfo) => EntityNotify(iEvent, iEntityInfo);
}
