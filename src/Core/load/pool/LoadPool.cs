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

/// <summary>Hands out and takes back load records, and knows those in use; loading itself is the caller's.</summary>
public sealed partial class LoadPool : ClassExtension, ILoadPool
{
    private const float RefillBelow = 0.2f;

    private LoadPool(ILoadPoolSizeSettings sizes) => SizeSettings = sizes;

    public ILoadPoolSizeSettings SizeSettings { get; }
    public Dictionary<string, IAbInfo> Abs { get; } = [];
    public Dictionary<int, IEntityInfo> Entities { get; } = [];
    public Dictionary<string, IAssetInfo> Assets { get; } = [];

    /// <summary>Nothing when the sizes are missing or not valid.</summary>
    public static ILoadPool? Create(ILoadPoolSizeSettings? iSizeSettings)
    {
        if (iSizeSettings is not { Valid: true })
            return null;
        var pool = new LoadPool(iSizeSettings);
        pool.Init();
        return pool;
    }

    public AbInfo? GenAb(string? iAbId, int iOptions, bool iAsync, bool iUnloadAll, float iCoolTime)
    {
        var record = ObjectPool<AbInfo>.Pop();
        record?.SetInfo(iAbId, iOptions, iAsync, iUnloadAll, iCoolTime);
        if (record is { Valid: true })
            Abs.Add(iAbId!, record);
        return record;
    }

    public bool RecycleAb(AbInfo? iAb)
    {
        if (iAb is { Valid: true })
            Abs.Remove(iAb.Key!);
        return ObjectPool<AbInfo>.Recycle(iAb);
    }

    public EntityInfo<TEntity>? GenEntity<TEntity>(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) where TEntity : Living
    {
        RequireEntity<TEntity>("PopEntity");
        return MakeEntity<TEntity>(iAssetKey, iOptions, iAsync, iCoolTime);
    }

    /// <summary>Returns a record to the pool; the caller must have removed its registration.</summary>
    public bool RecycleEntity<TEntity>(EntityInfo<TEntity>? iEntity) where TEntity : Living
    {
        RequireEntity<TEntity>("RecycleEntity");
        return ObjectPool<EntityInfo<TEntity>>.Recycle(iEntity);
    }

    public AssetInfo<TAsset>? GenAsset<TAsset>(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) where TAsset : Living
    {
        if (!IsServed<TAsset>(out var type))
            throw new UnknownAssetTypeException(type, "PopAsset()：Failed!(Unknown asset file type!)");
        return MakeAsset<TAsset>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);
    }

    private void Init()
    {
        Generate<TextAsset>(SizeSettings.TextNum);
        Generate<SAsset>(SizeSettings.SObjectNum);
        Generate<SceneObject>(SizeSettings.TemplateNum);
        Generate<Sprite>(SizeSettings.SpriteNum);
        Generate<SpriteAtlas>(SizeSettings.AtlasNum);
        Generate<Texture>(SizeSettings.TexNum);
        Generate<Material>(SizeSettings.MatNum);
        Generate<Shader>(SizeSettings.ShaderNum);
        Generate<Mesh>(SizeSettings.MeshNum);
        ObjectPool<AbInfo>.Generate(SizeSettings.AbNum, true, RefillBelow, false);
    }

    private static void Generate<T>(int size) where T : Living
    {
        ObjectPool<EntityInfo<T>>.Generate(size, true, RefillBelow, false);
        ObjectPool<AssetInfo<T>>.Generate(size, true, RefillBelow, false);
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
