/*
 * Describes a version field through the common options alone, with one rule of its own about
 * expanding.
 */
using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;

namespace QV.Core.Serializable.Attribute;

/// <summary>A version, which can be expanded only if it isn't read-only.</summary>
public sealed class SVersionAttribute : GUIAttribute
{
    public SVersionAttribute(string? caption, GUIOperateOptions options = GUIOperateOptions.None) : base(caption, null, null, options) { }

    public SVersionAttribute(string? caption, string? icon, string? tip, GUIOperateOptions options = GUIOperateOptions.None)
        : base(caption, icon, tip, options) { }

    /// <summary>
    /// ReadOnly wins: with both flags set the result is false.
    /// </summary>
    public override bool Expandable => !ReadOnly && base.Expandable;
}
