namespace QV.Core.Utils;

/// <summary>A pack's entry has an ending that does not exist.</summary>
public sealed class JabChildFileParseException(string jabName, byte suffix, long position)
    : NotImplementedException($"Unknown JabFileSuffix!(JabName:{jabName} Suffix:{suffix} StreamPosition:{position})");
