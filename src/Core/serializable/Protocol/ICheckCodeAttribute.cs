using QV.Core.Utils;

namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>The algorithm of a displayed check code.</summary>
public interface ICheckCodeAttribute
{
    CheckMode Mode { get; }
}
