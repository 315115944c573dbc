using QV.Core.Utils;

namespace QV.Core.Serializable.Protocol.Attribute;

/// <summary>How a time is shown.</summary>
public interface IDateTimeAttribute
{
    UtilsTime.DateFormat Format { get; }
}
