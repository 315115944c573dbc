using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Serializable;
using QV.Core.Serializable.Data;

namespace QV.Core.Settings;

/// <summary>Base of the library's settings that are a list of records.</summary>
public abstract class SListSettings<TAsset, TBody, TElement>(bool isStatic, long createTime) : SAssetList<TAsset, TBody, TElement>(isStatic, createTime)
    where TAsset : SListSettings<TAsset, TBody, TElement>
    where TBody : SAssetListData<TBody, TElement>, new()
    where TElement : JsonData, IListElement, IEquatable<TElement>;
