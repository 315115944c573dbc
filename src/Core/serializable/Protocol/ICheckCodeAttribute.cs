using QV.Core.Utils;

namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>How a shown check code is made.</summary>
public interface ICheckCodeAttribute
{
    CheckMode Mode { get; }
}
