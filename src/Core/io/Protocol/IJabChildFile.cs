namespace QV.Core.IO.Protocol.Data;

/// <summary>One file inside a pack.</summary>
public interface IJabChildFile
{
    string? JabName { get; }
    string? Path { get; set; }
    int Size { get; set; }
    int UncSize { get; set; }
    double Time { get; set; }
    uint Crc { get; set; }
    bool CrcValid { get; }
    uint DataLocalOffset { get; set; }
}
