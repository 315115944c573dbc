using QV.Core.Common.Data;

namespace QV.Core.Common.Protocol.Data;

/// <summary>Lets some texts pass.</summary>
public interface IFilterData
{
    int CompareOptions { get; }
    FileExtensions Extensions { get; }

    bool Filter(string? target);
}
