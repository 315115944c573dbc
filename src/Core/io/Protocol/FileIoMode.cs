namespace QV.Core.IO.Protocol.Output;

/// <summary>The format of a data file.</summary>
[Flags]
public enum FileIoMode
{
    None = 0,
    Json = 1,
    Csv = 2,
    Binary = 4,
    All = 7,
}
