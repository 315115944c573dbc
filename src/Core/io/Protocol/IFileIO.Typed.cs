using System.Text;

namespace QV.Core.IO.Protocol.Output;

/// <summary>A data file and the record that it stores.</summary>
public interface IFileIO<TData> : IFileIO
{
    TData? Data { get; }
    Encoding Encoding { get; }
}
