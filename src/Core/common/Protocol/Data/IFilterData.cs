using QV.Core.Common.Data;

namespace QV.Core.Common.Protocol.Data;

/// <summary>Filters texts.</summary>
public interface IFilterData
{
    int CompareOptions { get; }
    FileExtensions Extensions { get; }

    bool Filter(string? target);
}
