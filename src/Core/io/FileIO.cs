using QV.Core.Common;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.IO.Output;

/// <summary>A data file that can be read, written and deleted.</summary>
public abstract class FileIO : ClassExtension, IFileIO
{
    public virtual FileIoMode Mode { get; protected set; } = FileIoMode.Json;
    public virtual string? Path { get; protected set; }

    /// <summary>A missing file counts as success, so that the first start keeps the defaults.</summary>
    public virtual bool Import(UtilsTask.TaskCompleted? onCompleted = null)
    {
        if (!File.Exists(Path))
            return true;
        var succeeded = DoImport();
        onCompleted?.Invoke(succeeded);
        return succeeded;
    }

    /// <summary>Writes on another thread and replaces the old file only when the new one is complete.</summary>
    public virtual Task<bool> Export(UtilsTask.TaskCompleted? onCompleted = null) =>
        UtilsTask.RunTaskAsync(DoExport, onCompleted, $"{ClassName}-{Mode}");

    public virtual bool Delete() => UtilsIo.DeleteFile(Path);

    protected abstract bool DoImport();

    protected abstract bool DoExport();
}
