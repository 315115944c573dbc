using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.Encryption.Protocol;

namespace QV.Core.Serializable.Data;

/// <summary>Base of settings that are a list of records.</summary>
public abstract class SAssetListData<TList, TElement> : ListJsonData<TList, TElement>, IToken
    where TList : JsonData
    where TElement : JsonData, IListElement, IEquatable<TElement>
{
    public virtual string PayloadTag => ClassName;
}
