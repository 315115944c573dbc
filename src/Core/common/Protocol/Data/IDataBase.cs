namespace QV.Core.Common.Protocol.Data;

/// <summary>The common interface of all records.</summary>
public interface IDataBase
{
    string ClassName { get; }
    bool Valid { get; }

    /// <summary>Whether the last edit changed a value.</summary>
    bool Dirty { get; }

    void ResetDirty();
    void Clear();
}
