namespace QV.Core.Utils;

/// <summary>An entry of a pack has an unknown suffix.</summary>
public sealed class JabChildFileParseException(string jabName, byte suffix, long position)
    : NotImplementedException($"Unknown JabFileSuffix!(JabName:{jabName} Suffix:{suffix} StreamPosition:{position})");
