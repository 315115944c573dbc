using System.Text;
using QV.Core.Common.Protocol.Data;
using QV.Core.IO.Protocol.Output;

namespace QV.Core.IO.Output;

/// <summary>A data file and the record that it stores.</summary>
public abstract class FileIO<TData> : FileIO, IFileIO<TData> where TData : class, IDataBase
{
    public virtual TData? Data { get; protected set; }
    public virtual Encoding Encoding { get; protected set; } = Encoding.UTF8;

    /// <summary>Clears the record; with force it also deletes the file.</summary>
    public virtual bool Clear(bool force)
    {
        if (Data == null)
            return false;
        Data.Clear();
        return !force || Delete();
    }

    protected bool Take(TData? record)
    {
        if (record is not { Valid: true })
            return false;
        Data = record;
        return true;
    }
}
