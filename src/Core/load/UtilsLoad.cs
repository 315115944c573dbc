using QV.Core.Load.Protocol.Data;

namespace QV.Core.Utils;

/// <summary>Events about load records, for tools; the loading code raises them.</summary>
public static class UtilsLoad
{
    public delegate void AssetLoadNotify(NotifyLoadEvent loadEvent, IAssetInfo assetInfo);

    public delegate void EntityLoadNotify(NotifyLoadEvent loadEvent, IEntityInfo entityInfo);

    public static event AssetLoadNotify AssetNotify = (_, _) => { };

    public static event EntityLoadNotify EntityNotify = (_, _) => { };

    public static void Notify(NotifyLoadEvent loadEvent, IAssetInfo assetInfo) => AssetNotify(loadEvent, assetInfo);

    public static void Notify(NotifyLoadEvent loadEvent, IEntityInfo entityInfo) => EntityNotify(loadEvent, entityInfo);
}
