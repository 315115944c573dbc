using System.Text;

namespace Authoring.Build;

/// <summary>All that a build reads.</summary>
public sealed class ContentFolder
{
    private readonly SortedDictionary<string, SourceFile> _files = new(StringComparer.Ordinal);

    public ContentFolder(IEnumerable<SourceFile> files)
    {
        foreach (var file in files)
            _files[file.Name] = file;
    }

    /// <exception cref="DirectoryNotFoundException">There is no such folder; the message says what to do.</exception>
    public static ContentFolder Read(string folder)
    {
        if (!Directory.Exists(folder))
            throw new DirectoryNotFoundException($"There is no '{folder}': run this in the project's folder, or name the content's behind --content.");
        var names = Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(name => !name.Split('/').Any(part => part.StartsWith('.')));
        return new(names.AsParallel().Select(name => new SourceFile(name, WithoutMark(File.ReadAllBytes(Path.Combine(folder, name))))));
    }

    // Some editors begin a text with the mark of its encoding, which is no part of it.
    private static byte[] WithoutMark(byte[] bytes) => bytes.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? bytes[Encoding.UTF8.Preamble.Length..] : bytes;

    /// <summary>The files of a folder and all below it, by name.</summary>
    public IEnumerable<SourceFile> In(string folder, params string[] extensions) =>
        _files.Values.Where(file => file.Name.StartsWith(folder + "/", StringComparison.Ordinal) && (extensions.Length == 0 || extensions.Contains(file.Extension)));

    public SourceFile? Find(string name) => _files.GetValueOrDefault(name);
}
