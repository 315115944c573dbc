using Engine;
using QV.Core.Load.Data;
using QV.Core.Serializable;

namespace QV.Core.Load.Pool;

public sealed partial class LoadPool
{
    public EntityInfo<TextAsset>? GenTextEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<TextAsset>(assetKey, options, isAsync, coolTime);

    public bool RecycleTextEntity(EntityInfo<TextAsset>? entity) => TakeBack(entity);

    public AssetInfo<TextAsset>? GenTextAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<TextAsset>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleTextAsset(AssetInfo<TextAsset>? asset) => TakeBack(asset);

    public EntityInfo<SAsset>? GenSObjectEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<SAsset>(assetKey, options, isAsync, coolTime);

    public bool RecycleSObjectEntity(EntityInfo<SAsset>? entity) => TakeBack(entity);

    public AssetInfo<SAsset>? GenSObjectAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<SAsset>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleSObjectAsset(AssetInfo<SAsset>? asset) => TakeBack(asset);

    public EntityInfo<SceneObject>? GenTemplateEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<SceneObject>(assetKey, options, isAsync, coolTime);

    public bool RecycleTemplateEntity(EntityInfo<SceneObject>? entity) => TakeBack(entity);

    public AssetInfo<Template>? GenTemplateAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<Template>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleTemplateAsset(AssetInfo<Template>? asset) => TakeBack(asset);

    public EntityInfo<Sprite>? GenSpriteEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<Sprite>(assetKey, options, isAsync, coolTime);

    public bool RecycleSpriteEntity(EntityInfo<Sprite>? entity) => TakeBack(entity);

    public AssetInfo<Sprite>? GenSpriteAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<Sprite>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleSpriteAsset(AssetInfo<Sprite>? asset) => TakeBack(asset);

    public EntityInfo<SpriteAtlas>? GenAtlasEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<SpriteAtlas>(assetKey, options, isAsync, coolTime);

    public bool RecycleAtlasEntity(EntityInfo<SpriteAtlas>? entity) => TakeBack(entity);

    public AssetInfo<SpriteAtlas>? GenAtlasAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<SpriteAtlas>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleAtlasAsset(AssetInfo<SpriteAtlas>? asset) => TakeBack(asset);

    public EntityInfo<Texture>? GenTexEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<Texture>(assetKey, options, isAsync, coolTime);

    public bool RecycleTexEntity(EntityInfo<Texture>? entity) => TakeBack(entity);

    public AssetInfo<Texture>? GenTexAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<Texture>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleTexAsset(AssetInfo<Texture>? asset) => TakeBack(asset);

    public EntityInfo<Material>? GenMatEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<Material>(assetKey, options, isAsync, coolTime);

    public bool RecycleMatEntity(EntityInfo<Material>? entity) => TakeBack(entity);

    public AssetInfo<Material>? GenMatAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<Material>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleMatAsset(AssetInfo<Material>? asset) => TakeBack(asset);

    public EntityInfo<Shader>? GenShaderEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<Shader>(assetKey, options, isAsync, coolTime);

    public bool RecycleShaderEntity(EntityInfo<Shader>? entity) => TakeBack(entity);

    public AssetInfo<Shader>? GenShaderAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<Shader>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleShaderAsset(AssetInfo<Shader>? asset) => TakeBack(asset);

    public EntityInfo<Mesh>? GenMeshEntity(string? assetKey, int options, bool isAsync, float coolTime) =>
        MakeEntity<Mesh>(assetKey, options, isAsync, coolTime);

    public bool RecycleMeshEntity(EntityInfo<Mesh>? entity) => TakeBack(entity);

    public AssetInfo<Mesh>? GenMeshAsset(string? assetKey, int options, string? bundleId, bool isAsync, float coolTime) =>
        MakeAsset<Mesh>(assetKey, options, bundleId, isAsync, coolTime);

    public bool RecycleMeshAsset(AssetInfo<Mesh>? asset) => TakeBack(asset);
}
