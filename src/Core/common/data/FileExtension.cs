using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A file extension without its dot, and its caption.</summary>
public sealed class FileExtension : JsonData<FileExtension>, IFileExtension, IListElement, IEquatable<FileExtension>
{
    public string? titleDesc;
    public string? extension;

    public string? TitleDesc => titleDesc;
    public string? Extension => extension;
    public string Key => $"{titleDesc}_{extension}";

    public override bool Valid => !string.IsNullOrEmpty(extension);

    public static FileExtension Create(string? extension, string? titleDesc) => new() { extension = extension, titleDesc = titleDesc };

    public override void Clear()
    {
        base.Clear();
        titleDesc = extension = null;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not IFileExtension other)
            return;
        titleDesc = UpdateValue(titleDesc, other.TitleDesc, import);
        extension = UpdateValue(extension, other.Extension, import);
    }

    public bool Equals(FileExtension? other) =>
        other is { Valid: true } && !UtilsString.Diff(extension, other.extension) && !UtilsString.Diff(titleDesc, other.titleDesc);

    public override bool Equals(object? obj) => Equals(obj as FileExtension);

    public override int GetHashCode() => HashCode.Combine(extension ?? "", titleDesc ?? "");
}
