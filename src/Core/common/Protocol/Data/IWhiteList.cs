namespace QV.Core.Common.Protocol.Data;

/// <summary>A whitelist of texts.</summary>
public interface IWhiteList
{
    List<string> List { get; }
    int Count { get; }

    bool Contains(string? target);
    bool AddTarget(string? target);
    int AddTargets(IReadOnlyList<string>? targets);
}
