/// <summary>Brings the game's data up to date before anything reads it: the shipped data goes where patches go.</summary>
public class HotfixController
{
    private const string Mark = "installed.txt";

    private static readonly string[] Parts = ["Asset", "Config", "BinaryConfig", "Translate", "Script"];

    /// <summary>Calls back when the data is ready.</summary>
    public void InitParams(Component root, Action onComplete)
    {
        var target = Path.Combine(Folders.Persistent, "Patch");
        var state = StateOf(Folders.Installed);
        var mark = Path.Combine(target, Mark);
        if (!File.Exists(mark) || File.ReadAllText(mark) != state)
        {
            // The mark goes first and comes last: whoever is stopped between begins anew.
            Directory.CreateDirectory(target);
            File.Delete(mark);
            foreach (var part in Parts)
                Install(Path.Combine(Folders.Installed, part), Path.Combine(target, part));
            File.WriteAllText(mark, state);
        }
        onComplete();
    }

    private static string StateOf(string folder) => string.Join('\n', FilesOf(folder).Select(file =>
        FormattableString.Invariant($"{Path.GetRelativePath(folder, file.FullName)} {file.Length} {file.LastWriteTimeUtc.Ticks}")));

    private static IEnumerable<FileInfo> FilesOf(string folder) => Parts
        .Select(part => new DirectoryInfo(Path.Combine(folder, part))).Where(part => part.Exists)
        .SelectMany(part => part.EnumerateFiles("*", SearchOption.AllDirectories)).OrderBy(file => file.FullName, StringComparer.Ordinal);

    private static void Install(string from, string to)
    {
        if (Directory.Exists(to))
            Directory.Delete(to, recursive: true);
        Directory.CreateDirectory(to);
        if (!Directory.Exists(from))
            return;
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
    }
}
