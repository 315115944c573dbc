namespace QV.Core.Common.Protocol.Data;

/// <summary>Kinds of files, as a filter and as a file browser want them.</summary>
public interface IFileExtensions : IJsonData
{
    List<string> Extensions { get; }
    string?[] BrowseExtensions { get; }
}
