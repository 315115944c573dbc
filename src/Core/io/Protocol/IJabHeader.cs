namespace QV.Core.IO.Protocol.Data;

/// <summary>The header of a pack, with the list of its files.</summary>
public interface IJabHeader<TFile>
{
    byte Version { get; }
    bool Compress { get; }
    uint DataSectionGOffset { get; }
    uint ChildCount { get; }
    string? Prefix { get; set; }
    List<TFile> Children { get; }

    bool AddChild(TFile? child);
}
