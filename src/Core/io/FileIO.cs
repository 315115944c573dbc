using QV.Core.Common;
using QV.Core.IO.Protocol.Output;
using QV.Core.Utils;

namespace QV.Core.IO.Output;

/// <summary>A data file that can be read, written and deleted.</summary>
public abstract class FileIO : ClassExtension, IFileIO
{
    public virtual FileIoMode Mode { get; protected set; } = FileIoMode.Json;
    public virtual string? Path { get; protected set; }

    /// <summary>A file that does not exist counts as read, so that a first start keeps its defaults.</summary>
    public virtual bool Import(UtilsTask.TaskCompleted? onCompleted = null)
    {
        if (!File.Exists(Path))
            return true;
        var succeeded = DoImport();
        onCompleted?.Invoke(succeeded);
        return succeeded;
    }

    /// <summary>Writes in the background; until the new file is whole, and after a failure, the old one stays.</summary>
    public virtual Task<bool> Export(UtilsTask.TaskCompleted? onCompleted = null) =>
        UtilsTask.RunTaskAsync(DoExport, onCompleted, $"{ClassName}-{Mode}");

    public virtual bool Delete() => UtilsIo.DeleteFile(Path);

    protected abstract bool DoImport();

    protected abstract bool DoExport();
}
