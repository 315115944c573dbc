using Engine;
using QV.Core.Common;
using QV.Core.Load.Data;
using QV.Core.Load.Protocol.Data;
using QV.Core.Load.Protocol.Pool;
using QV.Core.Pool;
using QV.Core.Serializable;
using QV.Core.Settings.Protocol;
using QV.Core.Utils;

namespace QV.Core.Load.Pool;

/// <summary>Object pools of load records, and the records in use. Loading is up to the caller.</summary>
public sealed partial class LoadPool : ClassExtension, ILoadPool
{
    private const float RefillBelow = 0.2f;

    private LoadPool(ILoadPoolSizeSettings sizes) => SizeSettings = sizes;

    public ILoadPoolSizeSettings SizeSettings { get; }
    public Dictionary<string, IAbInfo> Abs { get; } = [];
    public Dictionary<int, IEntityInfo> Entities { get; } = [];
    public Dictionary<string, IAssetInfo> Assets { get; } = [];

    /// <summary>Returns null if the sizes are missing or invalid.</summary>
    public static ILoadPool? Create(ILoadPoolSizeSettings? sizeSettings)
    {
        if (sizeSettings is not { Valid: true })
            return null;
        var pool = new LoadPool(sizeSettings);
        pool.Init();
        return pool;
    }

    public AbInfo? GenAb(string? bundleId, int options, bool isAsync, bool unloadAll, float coolTime)
    {
        var record = ObjectPool<AbInfo>.Pop();
        record?.SetInfo(bundleId, options, isAsync, unloadAll, coolTime);
        if (record is { Valid: true })
            Abs.Add(bundleId!, record);
        return record;
    }

    public bool RecycleAb(AbInfo? bundle)
    {
        if (bundle is { Valid: true })
            Abs.Remove(bundle.Key!);
        return ObjectPool<AbInfo>.Recycle(bundle);
    }

    public EntityInfo<TEntity>? GenEntity<TEntity>(string? assetKey, int options, bool isAsync, float coolTime) where TEntity : Living
    {
        RequireEntity<TEntity>("PopEntity");
        return MakeEntity<TEntity>(assetKey, options, isAsync, coolTime);
    }

    /// <summary>Returns a record to the pool; the caller must have removed it from <see cref="Entities"/>.</summary>
    public bool RecycleEntity<TEntity>(EntityInfo<TEntity>? entity) where TEntity : Living
    {
        RequireEntity<TEntity>("RecycleEntity");
        return ObjectPool<EntityInfo<TEntity>>.Recycle(entity);
    }

    public AssetInfo<TAsset>? GenAsset<TAsset>(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) where TAsset : Living
    {
        if (!IsServed<TAsset>(out var type))
            throw new UnknownAssetTypeException(type, "PopAsset()：Failed!(Unknown asset file type!)");
        return MakeAsset<TAsset>(assetKey, options, bundleId, isAsync, coolTime);
    }

    private void Init()
    {
        Generate<TextAsset>(SizeSettings.TextNum);
        Generate<SAsset>(SizeSettings.SObjectNum);
        Generate<SceneObject, Template>(SizeSettings.TemplateNum);
        Generate<Sprite>(SizeSettings.SpriteNum);
        Generate<SpriteAtlas>(SizeSettings.AtlasNum);
        Generate<Texture>(SizeSettings.TexNum);
        Generate<Material>(SizeSettings.MatNum);
        Generate<Shader>(SizeSettings.ShaderNum);
        Generate<Mesh>(SizeSettings.MeshNum);
        ObjectPool<AbInfo>.Generate(SizeSettings.AbNum, true, RefillBelow, false);
    }

    private static void Generate<T>(int size) where T : Living => Generate<T, T>(size);

    private static void Generate<TEntity, TAsset>(int size) where TEntity : Living where TAsset : Living
    {
        ObjectPool<EntityInfo<TEntity>>.Generate(size, true, RefillBelow, false);
        ObjectPool<AssetInfo<TAsset>>.Generate(size, true, RefillBelow, false);
    }

    private static EntityInfo<T>? MakeEntity<T>(string? key, int options, bool async, float coolTime) where T : Living
    {
        var record = ObjectPool<EntityInfo<T>>.Pop();
        record?.SetInfo(key, options, async, coolTime);
        return record;
    }

    private AssetInfo<T>? MakeAsset<T>(string? key, int options, string? bundle, bool async, float coolTime) where T : Living
    {
        var record = ObjectPool<AssetInfo<T>>.Pop();
        record?.SetInfo(key, options, bundle, async, coolTime);
        if (record is { Valid: true })
            Assets.Add(key!, record);
        return record;
    }

    private bool TakeBack<T>(EntityInfo<T>? record) where T : Living
    {
        if (record != null)
            Entities.Remove(record.InstanceId);
        return ObjectPool<EntityInfo<T>>.Recycle(record);
    }

    private bool TakeBack<T>(AssetInfo<T>? record) where T : Living
    {
        if (record is { Valid: true })
            Assets.Remove(record.Key!);
        return ObjectPool<AssetInfo<T>>.Recycle(record);
    }

    private static void RequireEntity<T>(string operation)
    {
        if (!IsServed<T>(out var type))
            throw new UnknownEntityTypeException(type, operation + "()：Failed!(Unknown asset file type!)");
    }

    private static bool IsServed<T>(out AssetFileType type)
    {
        type = UtilsIo.GetAssetFileType<T>();
        return type is AssetFileType.Txt or AssetFileType.Template or AssetFileType.Sprite or AssetFileType.Atlas or AssetFileType.Texture or AssetFileType.Mat or AssetFileType.Shader;
    }
}
