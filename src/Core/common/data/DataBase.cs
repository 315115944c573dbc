using QV.Core.Common.Protocol.Data;

namespace QV.Core.Common.Data;

/// <summary>Base of every record: whether it is valid, and whether an edit changed it.</summary>
public class DataBase : IDataBase
{
    private string? _className;

    public virtual string ClassName => _className ??= GetType().Name;

    public virtual bool Dirty { get; protected set; }

    public virtual void ResetDirty() => Dirty = false;

    public virtual bool Valid => true;

    public virtual void Clear() => Dirty = false;
}
