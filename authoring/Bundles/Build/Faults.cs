using System.Collections.Concurrent;

namespace Authoring.Build;

/// <summary>Everything that is wrong with the content, not only the first thing.</summary>
public sealed class Faults
{
    private readonly ConcurrentBag<string> _found = [];

    public IReadOnlyList<string> All => [.. _found.Distinct().Order(StringComparer.Ordinal)];

    public void Add(string file, string what) => _found.Add($"{file}{(what.StartsWith("line ", StringComparison.Ordinal) ? "," : ":")} {what}");

    internal void Add(string fault) => _found.Add(fault);

    /// <summary>Runs work on a file; its failures are faults of that file, unless they name another.</summary>
    public bool Try(string file, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            foreach (var one in failure is AggregateException many ? many.Flatten().InnerExceptions : [failure])
                Add((one as FileFault)?.File ?? file, one.Message);
            return false;
        }
    }
}
