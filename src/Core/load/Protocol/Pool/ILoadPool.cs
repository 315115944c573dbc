using Engine;
using QV.Core.Load.Data;
using QV.Core.Load.Protocol.Data;
using QV.Core.Serializable;
using QV.Core.Settings.Protocol;

namespace QV.Core.Load.Protocol.Pool;

/// <summary>Hands out and takes back load records, and knows those in use.</summary>
public interface ILoadPool
{
    ILoadPoolSizeSettings SizeSettings { get; }
    Dictionary<string, IAbInfo> Abs { get; }
    Dictionary<int, IEntityInfo> Entities { get; }
    Dictionary<string, IAssetInfo> Assets { get; }

    AbInfo? GenAb(string? iAbId, int iOptions, bool iAsync, bool iUnloadAll, float iCoolTime);
    bool RecycleAb(AbInfo? iAb);

    EntityInfo<TextAsset>? GenTextEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleTextEntity(EntityInfo<TextAsset>? iEntity);
    EntityInfo<SAsset>? GenSObjectEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleSObjectEntity(EntityInfo<SAsset>? iEntity);
    EntityInfo<SceneObject>? GenTemplateEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleTemplateEntity(EntityInfo<SceneObject>? iEntity);
    EntityInfo<Sprite>? GenSpriteEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleSpriteEntity(EntityInfo<Sprite>? iEntity);
    EntityInfo<SpriteAtlas>? GenAtlasEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleAtlasEntity(EntityInfo<SpriteAtlas>? iEntity);
    EntityInfo<Texture>? GenTexEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleTexEntity(EntityInfo<Texture>? iEntity);
    EntityInfo<Material>? GenMatEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleMatEntity(EntityInfo<Material>? iEntity);
    EntityInfo<Shader>? GenShaderEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    bool RecycleShaderEntity(EntityInfo<Shader>? iEntity);
    EntityInfo<Mesh>? GenMeshEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime);
    EntityInfo<TEntity>? GenEntity<TEntity>(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) where TEntity : Living;
    bool RecycleEntity<TEntity>(EntityInfo<TEntity>? iEntity) where TEntity : Living;

    AssetInfo<TextAsset>? GenTextAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleTextAsset(AssetInfo<TextAsset>? iAsset);
    AssetInfo<SAsset>? GenSObjectAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleSObjectAsset(AssetInfo<SAsset>? iAsset);
    AssetInfo<SceneObject>? GenTemplateAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleTemplateAsset(AssetInfo<SceneObject>? iAsset);
    AssetInfo<Sprite>? GenSpriteAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleSpriteAsset(AssetInfo<Sprite>? iAsset);
    AssetInfo<SpriteAtlas>? GenAtlasAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleAtlasAsset(AssetInfo<SpriteAtlas>? iAsset);
    AssetInfo<Texture>? GenTexAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleTexAsset(AssetInfo<Texture>? iAsset);
    AssetInfo<Material>? GenMatAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleMatAsset(AssetInfo<Material>? iAsset);
    AssetInfo<Shader>? GenShaderAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleShaderAsset(AssetInfo<Shader>? iAsset);
    AssetInfo<Mesh>? GenMeshAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime);
    bool RecycleMeshAsset(AssetInfo<Mesh>? iAsset);
    AssetInfo<TAsset>? GenAsset<TAsset>(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) where TAsset : Living;
}
