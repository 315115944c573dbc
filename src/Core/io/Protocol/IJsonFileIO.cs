namespace QV.Core.IO.Protocol.Output;

/// <summary>A record in a plain JSON file.</summary>
public interface IJsonFileIO<TData> : IFileIO<TData>
{
    bool Clear(bool force);
}
