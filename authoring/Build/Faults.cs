using System.Collections.Concurrent;

namespace Authoring.Build;

/// <summary>Everything that is wrong with the content, not only the first thing.</summary>
public sealed class Faults
{
    private readonly ConcurrentBag<string> found = [];

    public IReadOnlyList<string> All => [.. found.Distinct().Order(StringComparer.Ordinal)];

    public void Add(string file, string what) => found.Add($"{file}: {what}");

    internal void Add(string fault) => found.Add(fault);

    /// <summary>Runs work on a file; its failure is a fault of that file.</summary>
    public bool Try(string file, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Add(file, (failure is AggregateException { InnerException: { } inner } ? inner : failure).Message);
            return false;
        }
    }
}
