using QV.Core.Utils;

namespace QV.Core.IO.Protocol.Output;

/// <summary>A data file that can be read, written and deleted.</summary>
public interface IFileIO
{
    FileIoMode Mode { get; }
    string? Path { get; }

    bool Import(UtilsTask.TaskCompleted? onCompleted = null);
    Task<bool> Export(UtilsTask.TaskCompleted? onCompleted = null);
    bool Delete();
}
