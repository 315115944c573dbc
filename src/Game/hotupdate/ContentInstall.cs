/// <summary>Puts the shipped content where patches go. A list of what was installed is written last: whoever is stopped on the way begins anew.</summary>
/// <param name="versionFile">Says which later version has been installed over it, if any.</param>
internal sealed class ContentInstall(string from, string to, string versionFile)
{
    private const string ListName = "installed.txt";

    private static readonly string[] Parts = ["Asset", "Config", "BinaryConfig", "Translate", "Script"];

    private long done;
    private long all = 1;

    /// <summary>From 0 to 1; may be asked from any thread.</summary>
    public float Progress => (float)Interlocked.Read(ref done) / Interlocked.Read(ref all);

    private string List => Path.Combine(to, ListName);

    // A later version may do without some of the shipped files.
    private bool IsPatched => File.Exists(versionFile) && File.ReadLines(versionFile).FirstOrDefault() != Platform.Version;

    /// <summary>Whether something is missing or of another build of the game.</summary>
    public bool IsNeeded()
    {
        var shipped = Shipped();
        return !File.Exists(List) || !File.ReadLines(List).SequenceEqual(shipped.Select(file => file.Line)) || !IsPatched && shipped.Exists(file => !File.Exists(Path.Combine(to, file.Name)));
    }

    public void Run()
    {
        var known = File.Exists(List) ? File.ReadLines(List).ToHashSet() : [];
        var shipped = Shipped();
        Directory.CreateDirectory(to);
        File.Delete(List);
        // What was installed later goes with it, and has to be fetched again.
        File.Delete(versionFile);
        RemoveOthers(known.Count == 0 ? [] : shipped.Select(file => Path.Combine(to, file.Name)).ToHashSet());
        var missing = shipped.FindAll(file => !known.Contains(file.Line) || !File.Exists(Path.Combine(to, file.Name)));
        Interlocked.Exchange(ref all, missing.Sum(file => file.Length) + 1);
        foreach (var file in missing)
        {
            var target = Path.Combine(to, file.Name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(Path.Combine(from, file.Name), target, overwrite: true);
            Interlocked.Add(ref done, file.Length);
        }
        File.WriteAllLines(List + ".new", shipped.Select(file => file.Line));
        File.Move(List + ".new", List, overwrite: true);
        Interlocked.Increment(ref done);
    }

    private List<(string Name, long Length, string Line)> Shipped() => [.. Parts
        .Select(part => new DirectoryInfo(Path.Combine(from, part))).Where(part => part.Exists)
        .SelectMany(part => part.EnumerateFiles("*", SearchOption.AllDirectories))
        .Select(file => (Name: Path.GetRelativePath(from, file.FullName), file.Length, file.LastWriteTimeUtc.Ticks))
        .OrderBy(file => file.Name, StringComparer.Ordinal)
        .Select(file => (file.Name, file.Length, $"{file.Name} {file.Length} {file.Ticks}"))];

    private void RemoveOthers(HashSet<string> kept)
    {
        foreach (var part in Parts.Select(part => Path.Combine(to, part)).Where(Directory.Exists))
            foreach (var file in Directory.EnumerateFiles(part, "*", SearchOption.AllDirectories).ToArray())
                if (!kept.Contains(file))
                    File.Delete(file);
    }
}
