using QV.Core.Serializable;
using QV.Core.Serializable.Data;

namespace QV.Core.Settings;

/// <summary>Base of the library's settings that are one record.</summary>
public abstract class SSettings<TAsset, TData>(bool isStatic, long createTime) : SAsset<TAsset, TData>(isStatic, createTime)
    where TAsset : SSettings<TAsset, TData>
    where TData : SAssetData, new();
