using Engine;
using QV.Core.Load.Data;
using QV.Core.Serializable;

namespace QV.Core.Load.Pool;

public sealed partial class LoadPool
{
    public EntityInfo<TextAsset>? GenTextEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<TextAsset>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleTextEntity(EntityInfo<TextAsset>? iEntity) => TakeBack(iEntity);

    public AssetInfo<TextAsset>? GenTextAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<TextAsset>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleTextAsset(AssetInfo<TextAsset>? iAsset) => TakeBack(iAsset);

    public EntityInfo<SAsset>? GenSObjectEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<SAsset>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleSObjectEntity(EntityInfo<SAsset>? iEntity) => TakeBack(iEntity);

    public AssetInfo<SAsset>? GenSObjectAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<SAsset>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleSObjectAsset(AssetInfo<SAsset>? iAsset) => TakeBack(iAsset);

    public EntityInfo<SceneObject>? GenTemplateEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<SceneObject>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleTemplateEntity(EntityInfo<SceneObject>? iEntity) => TakeBack(iEntity);

    public AssetInfo<SceneObject>? GenTemplateAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<SceneObject>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleTemplateAsset(AssetInfo<SceneObject>? iAsset) => TakeBack(iAsset);

    public EntityInfo<Sprite>? GenSpriteEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<Sprite>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleSpriteEntity(EntityInfo<Sprite>? iEntity) => TakeBack(iEntity);

    public AssetInfo<Sprite>? GenSpriteAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<Sprite>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleSpriteAsset(AssetInfo<Sprite>? iAsset) => TakeBack(iAsset);

    public EntityInfo<SpriteAtlas>? GenAtlasEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<SpriteAtlas>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleAtlasEntity(EntityInfo<SpriteAtlas>? iEntity) => TakeBack(iEntity);

    public AssetInfo<SpriteAtlas>? GenAtlasAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<SpriteAtlas>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleAtlasAsset(AssetInfo<SpriteAtlas>? iAsset) => TakeBack(iAsset);

    public EntityInfo<Texture>? GenTexEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<Texture>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleTexEntity(EntityInfo<Texture>? iEntity) => TakeBack(iEntity);

    public AssetInfo<Texture>? GenTexAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<Texture>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleTexAsset(AssetInfo<Texture>? iAsset) => TakeBack(iAsset);

    public EntityInfo<Material>? GenMatEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<Material>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleMatEntity(EntityInfo<Material>? iEntity) => TakeBack(iEntity);

    public AssetInfo<Material>? GenMatAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<Material>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleMatAsset(AssetInfo<Material>? iAsset) => TakeBack(iAsset);

    public EntityInfo<Shader>? GenShaderEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<Shader>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleShaderEntity(EntityInfo<Shader>? iEntity) => TakeBack(iEntity);

    public AssetInfo<Shader>? GenShaderAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<Shader>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleShaderAsset(AssetInfo<Shader>? iAsset) => TakeBack(iAsset);

    public EntityInfo<Mesh>? GenMeshEntity(string? iAssetKey, int iOptions, bool iAsync, float iCoolTime) =>
        MakeEntity<Mesh>(iAssetKey, iOptions, iAsync, iCoolTime);

    public bool RecycleMeshEntity(EntityInfo<Mesh>? iEntity) => TakeBack(iEntity);

    public AssetInfo<Mesh>? GenMeshAsset(string? iAssetKey, int iOptions, string? iAbId, bool iAsync, float iCoolTime) =>
        MakeAsset<Mesh>(iAssetKey, iOptions, iAbId, iAsync, iCoolTime);

    public bool RecycleMeshAsset(AssetInfo<Mesh>? iAsset) => TakeBack(iAsset);
}
