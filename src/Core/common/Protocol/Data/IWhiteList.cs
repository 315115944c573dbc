namespace QV.Core.Common.Protocol.Data;

/// <summary>Texts that are admitted.</summary>
public interface IWhiteList
{
    List<string> List { get; }
    int Count { get; }

    bool Contains(string? iTarget);
    bool AddTarget(string? iTarget);
    int AddTargets(IReadOnlyList<string>? iTargets);
}
