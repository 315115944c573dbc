using QV.Core.Common.Protocol.Data;

namespace QV.Core.Common.Data;

/// <summary>Base of every record: whether it is valid, and whether an edit changed it.</summary>
public class DataBase : IDataBase
{
    public virtual string ClassName => GetType().Name;

    public virtual bool Dirty { get; protected set; }

    public virtual void ResetDirty() => Dirty = false;

    public virtual bool Valid => true;

    public virtual void Clear() => Dirty = false;
}
