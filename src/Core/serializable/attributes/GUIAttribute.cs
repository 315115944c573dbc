/*
 * Holds what an editor needs to draw a field: texts, an icon and a set of option flags packed into
 * one integer. The flag properties ask Has, which tests Options at the time of the read, so a
 * subclass that changes Options changes their answers too. Subclasses add data of their own, such
 * as limits or a page size, and override a flag where the kind of field settles it.
 */
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Utils;

namespace QV.Core.GUIEx.Attribute;

/// <summary>Tells an editor how to show a field; the game never reads it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class GUIAttribute(string? caption, string? icon, string? tip, GUIOperateOptions options, bool drawFromEngine = true)
    : System.Attribute, IGUIAttribute
{
    public virtual int Options { get; protected set; } = (int)options;
    public virtual bool DrawBg => Has(GUIOperateOptions.DrawBg);
    public virtual bool ReadOnly => Has(GUIOperateOptions.ReadOnly);
    public virtual bool Minimize => Has(GUIOperateOptions.Minimize);
    public virtual bool Maximize => Has(GUIOperateOptions.Maximize);
    public virtual bool Addable => Has(GUIOperateOptions.Addable);
    public virtual bool Removable => Has(GUIOperateOptions.Removable);
    public virtual bool Lockable => Has(GUIOperateOptions.Lockable);
    public virtual bool Draggable => Has(GUIOperateOptions.Draggable);
    public virtual bool MultiLine => Has(GUIOperateOptions.MultiLine);
    public virtual bool Clickable => Has(GUIOperateOptions.Clickable);
    public virtual bool MemberAsset => Has(GUIOperateOptions.MemberAsset);
    public virtual bool MemberNoCaption => Has(GUIOperateOptions.MemberNoCaption);
    public virtual bool MemberDraggable => Has(GUIOperateOptions.MemberDraggable);
    public virtual bool MemberDistinct => Has(GUIOperateOptions.MemberDistinct);
    public virtual bool Searchable => Has(GUIOperateOptions.Searchable);
    public virtual bool DrawProperty => Has(GUIOperateOptions.DrawProperty);
    /// <summary>
    /// Not one of the option flags: it comes from its own constructor argument, true unless a
    /// subclass passes something else.
    /// </summary>
    public virtual bool DrawFromEngine { get; protected set; } = drawFromEngine;
    public virtual string? Caption { get; protected set; } = caption;
    public virtual string? Tips { get; protected set; } = tip;
    public virtual string? Icon { get; protected set; } = icon;
    public virtual bool Expandable => Has(GUIOperateOptions.Expandable);
    /// <summary>
    /// A field that allows adding or removing counts as editable even without the Editable flag.
    /// </summary>
    public virtual bool Editable => Has(GUIOperateOptions.Editable) || Addable || Removable;
    public virtual Engine.Color BgColor => Engine.Color.Clear;

    protected bool Has(GUIOperateOptions option) => UtilsBytes.CheckBytes(Options, (int)option);
}
