namespace QV.Core.Common.Protocol.Data;

/// <summary>File extensions, in the forms that filters and file dialogs need.</summary>
public interface IFileExtensions : IJsonData
{
    List<string> Extensions { get; }
    string?[] BrowseExtensions { get; }
}
