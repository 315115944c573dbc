using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.IO.Output;

/// <summary>A record in a plain JSON file.</summary>
public sealed class JsonFileIO<TJson> : FileIO<TJson>, IJsonFileIO<TJson> where TJson : class, IDataBase
{
    public static JsonFileIO<TJson> Create(TJson? json, string? path) => new() { Data = json, Path = path };

    protected override bool DoImport() => Take(UtilsSAssets.ImportFromJsonByPathSync<TJson>(Path));

    protected override bool DoExport()
    {
        if (UtilsSAssets.ExportToJsonSync(Data, Path) != null)
            return true;
        Error("DoExport():The path of export is null!(Type::{0})", Data?.ClassName);
        return false;
    }
}
