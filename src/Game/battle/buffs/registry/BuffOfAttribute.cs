/// <summary>A reference to a buff; the editor offers those of the given groups.</summary>
public sealed class BuffOfAttribute(string label, BuffFactory.Group groups) : ReferenceAttribute(label, nameof(BuffFactory), BuffFactory.NamesOf(groups));
