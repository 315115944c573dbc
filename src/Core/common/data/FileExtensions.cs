using QV.Core.Common.Protocol.Data;

namespace QV.Core.Common.Data;

/// <summary>The file extensions that a filter accepts or a file dialog offers.</summary>
public sealed class FileExtensions : ListJsonData<FileExtensions, FileExtension>, IFileExtensions
{
    private string?[]? _browseExtensions;

    public FileExtensions() { }

    public FileExtensions(List<FileExtension>? extensions)
    {
        if (extensions is not { Count: > 0 })
            extensions = [FileExtension.Create("*", "*")];
        extensions.ForEach(AddElement);
    }

    /// <summary>The extensions with their dots.</summary>
    public List<string> Extensions => list.ConvertAll(element => "." + element.extension);

    /// <summary>Alternating captions and extensions; cached.</summary>
    public string?[] BrowseExtensions => _browseExtensions ??=
        [.. list.Where(element => element is { Valid: true }).SelectMany(element => new[] { element.titleDesc, element.extension })];

    public static FileExtensions Create(List<FileExtension>? extensions) => new(extensions);
}
