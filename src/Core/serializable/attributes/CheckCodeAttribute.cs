/*
 * Marks a field as a check code and carries the CheckMode that goes with it. The constructors with
 * a mode all end in the longest one, which stores it; a single text after the mode is the tip,
 * while two are the icon and then the tip.
 */
using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Serializable.Protocol.Attribute;
using QV.Core.Utils;

namespace QV.Core.Serializable.Attribute;

/// <summary>A check code that can be regenerated.</summary>
public class CheckCodeAttribute : GUIAttribute, ICheckCodeAttribute
{
    /// <summary>
    /// Leaves Mode at the enum's zero value.
    /// </summary>
    public CheckCodeAttribute(string? caption, GUIOperateOptions options = GUIOperateOptions.None) : base(caption, null, null, options) { }

    public CheckCodeAttribute(string? caption, CheckMode mode, GUIOperateOptions options = GUIOperateOptions.None)
        : this(caption, mode, null, null, options) { }

    public CheckCodeAttribute(string? caption, CheckMode mode, string? tip, GUIOperateOptions options = GUIOperateOptions.None)
        : this(caption, mode, null, tip, options) { }

    public CheckCodeAttribute(string? caption, CheckMode mode, string? icon, string? tip, GUIOperateOptions options = GUIOperateOptions.None)
        : base(caption, icon, tip, options) => Mode = mode;

    public CheckMode Mode { get; }
}
