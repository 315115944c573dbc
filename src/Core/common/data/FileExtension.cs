using QV.Core.Common.Protocol.Data;
using QV.Core.Utils;

namespace QV.Core.Common.Data;

/// <summary>A kind of file: its extension without the dot, and its caption.</summary>
public sealed class FileExtension : JsonData<FileExtension>, IFileExtension, IListElement, IEquatable<FileExtension>
{
    public string? titleDesc;
    public string? extension;

    public string? TitleDesc => titleDesc;
    public string? Extension => extension;
    public string Key => $"{titleDesc}_{extension}";

    public override bool Valid => !string.IsNullOrEmpty(extension);

    public static FileExtension Create(string? iExtension, string? iTitleDesc) => new() { extension = iExtension, titleDesc = iTitleDesc };

    public override void Clear()
    {
        base.Clear();
        titleDesc = extension = null;
    }

    public override bool ApplyData(IJsonData? iData, bool iImport)
    {
        if (iData is not { Valid: true })
            return false;
        base.ApplyData(iData, iImport);
        if (iData is IFileExtension other)
        {
            titleDesc = UpdateValue(titleDesc, other.TitleDesc, iImport);
            extension = UpdateValue(extension, other.Extension, iImport);
        }
        return Dirty;
    }

    public bool Equals(FileExtension? iOther) =>
        iOther is { Valid: true } && !UtilsString.Diff(extension, iOther.extension) && !UtilsString.Diff(titleDesc, iOther.titleDesc);

    public override bool Equals(object? obj) => Equals(obj as FileExtension);

    public override int GetHashCode() => HashCode.Combine(extension ?? "", titleDesc ?? "");
}
