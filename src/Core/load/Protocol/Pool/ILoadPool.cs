using Engine;
using QV.Core.Load.Data;
using QV.Core.Load.Protocol.Data;
using QV.Core.Serializable;
using QV.Core.Settings.Protocol;

namespace QV.Core.Load.Protocol.Pool;

/// <summary>Object pools of load records, and the records in use.</summary>
public interface ILoadPool
{
    ILoadPoolSizeSettings SizeSettings { get; }
    Dictionary<string, IAbInfo> Abs { get; }
    Dictionary<int, IEntityInfo> Entities { get; }
    Dictionary<string, IAssetInfo> Assets { get; }

    AbInfo? GenAb(string? bundleId, int options, bool isAsync, bool unloadAll, float coolTime);
    bool RecycleAb(AbInfo? bundle);

    EntityInfo<TextAsset>? GenTextEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleTextEntity(EntityInfo<TextAsset>? entity);
    EntityInfo<SAsset>? GenSObjectEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleSObjectEntity(EntityInfo<SAsset>? entity);
    EntityInfo<SceneObject>? GenTemplateEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleTemplateEntity(EntityInfo<SceneObject>? entity);
    EntityInfo<Sprite>? GenSpriteEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleSpriteEntity(EntityInfo<Sprite>? entity);
    EntityInfo<SpriteAtlas>? GenAtlasEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleAtlasEntity(EntityInfo<SpriteAtlas>? entity);
    EntityInfo<Texture>? GenTexEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleTexEntity(EntityInfo<Texture>? entity);
    EntityInfo<Material>? GenMatEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleMatEntity(EntityInfo<Material>? entity);
    EntityInfo<Shader>? GenShaderEntity(string? assetKey, int options, bool isAsync, float coolTime);
    bool RecycleShaderEntity(EntityInfo<Shader>? entity);
    EntityInfo<Mesh>? GenMeshEntity(string? assetKey, int options, bool isAsync, float coolTime);
    EntityInfo<TEntity>? GenEntity<TEntity>(string? assetKey, int options, bool isAsync, float coolTime) where TEntity : Living;
    bool RecycleEntity<TEntity>(EntityInfo<TEntity>? entity) where TEntity : Living;

    AssetInfo<TextAsset>? GenTextAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleTextAsset(AssetInfo<TextAsset>? asset);
    AssetInfo<SAsset>? GenSObjectAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleSObjectAsset(AssetInfo<SAsset>? asset);
    AssetInfo<Template>? GenTemplateAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleTemplateAsset(AssetInfo<Template>? asset);
    AssetInfo<Sprite>? GenSpriteAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleSpriteAsset(AssetInfo<Sprite>? asset);
    AssetInfo<SpriteAtlas>? GenAtlasAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleAtlasAsset(AssetInfo<SpriteAtlas>? asset);
    AssetInfo<Texture>? GenTexAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleTexAsset(AssetInfo<Texture>? asset);
    AssetInfo<Material>? GenMatAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleMatAsset(AssetInfo<Material>? asset);
    AssetInfo<Shader>? GenShaderAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleShaderAsset(AssetInfo<Shader>? asset);
    AssetInfo<Mesh>? GenMeshAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime);
    bool RecycleMeshAsset(AssetInfo<Mesh>? asset);
    AssetInfo<TAsset>? GenAsset<TAsset>(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) where TAsset : Living;
}
