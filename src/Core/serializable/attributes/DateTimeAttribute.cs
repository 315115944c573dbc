/*
 * Marks a field that holds a time and carries the format to show it in.
 */
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;
using QV.Core.Utils;

namespace QV.Core.Serializable.Attribute;

/// <summary>A time, shown as a date.</summary>
public class DateTimeAttribute(
    string? caption, UtilsTime.DateFormat format = UtilsTime.DateFormat.YyyyMmDdHhMmSs, string? icon = null, string? tip = null,
    GUIOperateOptions options = GUIOperateOptions.None) : GenericFieldAttribute(caption, icon, tip, options), IDateTimeAttribute
{
    public UtilsTime.DateFormat Format { get; } = format;
    /// <summary>
    /// Undoes the base class's true and takes no account of the options, even the Editable flag.
    /// </summary>
    public override bool Editable => false;
}
