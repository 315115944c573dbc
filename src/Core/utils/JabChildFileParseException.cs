namespace QV.Core.Utils;

/// <summary>A pack's entry has an ending that does not exist.</summary>
public sealed class JabChildFileParseException(string iJabName, byte iSuffix, long iPosition)
    : NotImplementedException($"Unknown JabFileSuffix!(JabName:{iJabName} Suffix:{iSuffix} StreamPosition:{iPosition})");
