namespace QV.Core.GUIEx.Protocol.Attribute;

/// <summary>What an editor needs to know to show a field.</summary>
public interface IGUIAttribute
{
    int Options { get; }
    bool DrawBg { get; }
    bool ReadOnly { get; }
    bool Minimize { get; }
    bool Maximize { get; }
    bool Addable { get; }
    bool Removable { get; }
    bool Lockable { get; }
    bool Draggable { get; }
    bool MultiLine { get; }
    bool Clickable { get; }
    bool MemberAsset { get; }
    bool MemberNoCaption { get; }
    bool MemberDraggable { get; }
    bool MemberDistinct { get; }
    bool Searchable { get; }
    bool DrawProperty { get; }
    bool DrawFromEngine { get; }
    string? Caption { get; }
    string? Tips { get; }
    string? Icon { get; }
    bool Expandable { get; }
    bool Editable { get; }
    Engine.Color BgColor { get; }
}
