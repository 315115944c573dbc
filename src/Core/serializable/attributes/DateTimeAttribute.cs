using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;
using QV.Core.Utils;

namespace QV.Core.Serializable.Attribute;

/// <summary>A time, shown as a date.</summary>
public class DateTimeAttribute(
    string? iCaption, UtilsTime.DateFormat iFormat = UtilsTime.DateFormat.YyyyMmDdHhMmSs, string? iIcon = null, string? iTips = null,
    GUIOperateOptions iOptions = GUIOperateOptions.None) : GenericFieldAttribute(iCaption, iIcon, iTips, iOptions), IDateTimeAttribute
{
    public UtilsTime.DateFormat Format { get; } = iFormat;
    public override bool Editable => false;
}
