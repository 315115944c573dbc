using QV.Core.Common.Data;
using QV.Core.Encryption.Protocol;

namespace QV.Core.Serializable.Data;

/// <summary>Base of settings that are one record.</summary>
public abstract class SAssetData : JsonData<SAssetData>, IToken
{
    public virtual string PayloadTag => ClassName;
}
