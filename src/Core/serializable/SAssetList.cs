/*
 * Gives each list-shaped settings class a cached instance, a header and a body that holds the
 * records. Reading Instance loads the asset when no live one is cached. The constructor creates
 * the header, and the overrides hand body to the JSON and token operations.
 */
using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Attribute;
using QV.Core.Serializable.Data;
using QV.Core.Serializable.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Serializable;

/// <summary>Settings that are a list of records; each class has one asset.</summary>
public abstract class SAssetList<TAsset, TBody, TElement> : SAsset, ISAssetList<TBody, TElement>
    where TAsset : SAssetList<TAsset, TBody, TElement>
    where TBody : SAssetListData<TBody, TElement>, new()
    where TElement : JsonData, IListElement, IEquatable<TElement>
{
    /// <summary>
    /// A static field of a generic class exists once per set of type arguments, so each TAsset has
    /// a cache of its own.
    /// </summary>
    private static TAsset? _instance;

    [ListView("设置", "sceneName", GUIOperateOptions.DefaultPagination, 30, true, false)]
    public TBody body = new();

    protected SAssetList(bool isStatic, long createTime) => header = SAssetHeader.Create(isStatic, false, createTime);

    /// <summary>The shipped settings, loaded on first use; null if they are missing.</summary>
    public static TAsset? Instance => Alive(_instance) ? _instance : _instance = UtilsSAssets.LoadAssetSync<TAsset>();

    /// <summary>
    /// An override of Body changes what callers see, not what is stored: Content and the two
    /// operations use the field.
    /// </summary>
    public virtual TBody Body => body;
    public virtual List<TElement> List => body.List;

    protected override IJsonData Content => body;

    protected override void DoJsonOperateOptions(int options, string? secretKey) => OperateJson(body, options, secretKey);

    protected override void DoTokenOperateOptions(int options, string? secretKey) => OperateToken(body, options, secretKey);
}
