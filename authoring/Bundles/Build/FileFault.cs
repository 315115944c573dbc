namespace Authoring.Build;

/// <summary>What is wrong with one file, found by work on several. Where the text begins with "line 3", that becomes part of the place.</summary>
public sealed class FileFault(string file, string what) : Exception(what)
{
    public string File { get; } = file;
}
