using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using QV.Core.Utils;

/// <summary>
/// The installed content: the shipped files, and over them those of updates. The list of files is written last, so that the next start
/// notices an interrupted installation or a lost file, and repairs it from the shipped content.
/// </summary>
/// <param name="versionFile">Says which later version has been installed over it, if any.</param>
internal sealed class ContentInstall(string from, string to, string versionFile)
{
    private const string ListName = "installed.txt";
    private const int BufferSize = 1 << 16;
    private const long Fetched = 0;

    /// <summary>The folders of the content.</summary>
    public static readonly string[] Parts = ["Asset", "Config", "BinaryConfig", "Translate", "Script"];

    private long _done;
    private long _all = 1;

    /// <param name="Time">When the shipped file was written, or <see cref="Fetched"/> for one that an update has brought.</param>
    private readonly record struct InstalledFile(string Name, long Length, long Time)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Length} {Time} {Name}");
    }

    /// <param name="Build">Stands for the shipped content that was installed first.</param>
    private sealed record Installation(string Build, List<InstalledFile> Files);

    /// <summary>From 0 to 1; may be asked from any thread.</summary>
    public float Progress => (float)Interlocked.Read(ref _done) / Interlocked.Read(ref _all);

    private string List => Path.Combine(to, ListName);

    /// <summary>Whether something is missing, cut short or of another build of the game.</summary>
    public bool IsNeeded() => Read() is not { } installed || installed.Build != BuildOf(Shipped()) || installed.Files.Exists(IsLost) ||
        // Without a version file the shipped content is wanted, not that of an update.
        !File.Exists(versionFile) && installed.Files.Exists(file => file.Time == Fetched);

    public void Run()
    {
        var shipped = Shipped();
        var installed = Read();
        // An update stays if the shipped content has all of its lost files.
        var stays = installed is not null && File.Exists(versionFile) && installed.Build == BuildOf(shipped) && installed.Files.Where(IsLost).All(shipped.Contains);
        var wanted = stays ? installed!.Files : shipped;
        var whole = installed?.Files.Where(file => !IsLost(file)).ToHashSet() ?? [];
        Directory.CreateDirectory(to);
        File.Delete(List);
        if (!stays)
        {
            // The update has to be fetched again.
            File.Delete(versionFile);
            RemoveOthers(wanted.Where(whole.Contains).Select(file => file.Name).ToHashSet());
        }
        var missing = wanted.FindAll(file => !whole.Contains(file));
        Interlocked.Exchange(ref _all, missing.Sum(file => file.Length) + 1);
        foreach (var file in missing)
        {
            var target = Path.Combine(to, file.Name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(Path.Combine(from, file.Name), target, overwrite: true);
            Interlocked.Add(ref _done, file.Length);
        }
        Write(new(BuildOf(shipped), wanted));
        Interlocked.Increment(ref _done);
    }

    /// <summary>Puts the files of an update's packs over what is installed; where several hold the same file the last one counts.</summary>
    /// <param name="without">The names of files that the new version does without.</param>
    /// <param name="staging">A folder on the same disk. All packs are expanded there first, so that a damaged one harms nothing.</param>
    /// <returns>The names of all files that were written.</returns>
    /// <exception cref="InvalidDataException">A file is no whole pack.</exception>
    public HashSet<string> Add(IEnumerable<string> packs, IEnumerable<string> without, string staging)
    {
        Directory.CreateDirectory(staging);
        foreach (var pack in packs)
            if (!UtilsJab.Decode(pack, staging, Encoding.UTF8, BufferSize))
                throw new InvalidDataException($"'{pack}' is no whole pack.");
        var installed = Read() ?? throw new InvalidOperationException("An update needs the shipped content below it.");
        var files = installed.Files.ToDictionary(file => file.Name);
        foreach (var name in without)
            files.Remove(name);
        var written = new HashSet<string>();
        File.Delete(List);
        foreach (var file in new DirectoryInfo(staging).GetFiles("*", SearchOption.AllDirectories))
        {
            var name = NameIn(staging, file.FullName);
            var target = Path.Combine(to, name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            files[name] = new(name, file.Length, Fetched);
            written.Add(name);
            file.MoveTo(target, overwrite: true);
        }
        Write(installed with { Files = [.. files.Values] });
        return written;
    }

    private bool IsLost(InstalledFile file) => new FileInfo(Path.Combine(to, file.Name)) is not { Exists: true } found || found.Length != file.Length;

    private List<InstalledFile> Shipped() => [.. Parts
        .Select(part => new DirectoryInfo(Path.Combine(from, part))).Where(part => part.Exists)
        .SelectMany(part => part.EnumerateFiles("*", SearchOption.AllDirectories))
        .Select(file => new InstalledFile(NameIn(from, file.FullName), file.Length, file.LastWriteTimeUtc.Ticks))
        .OrderBy(file => file.Name, StringComparer.Ordinal)];

    private static string NameIn(string folder, string file) => Path.GetRelativePath(folder, file).Replace('\\', '/');

    private static string BuildOf(List<InstalledFile> shipped) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', shipped))));

    private Installation? Read()
    {
        if (!File.Exists(List))
            return null;
        var files = new List<InstalledFile>();
        var lines = File.ReadAllLines(List);
        foreach (var line in lines.Skip(1))
        {
            if (line.Split(' ', 3) is not [var length, var time, var name] || !long.TryParse(length, out var size) || !long.TryParse(time, out var ticks))
                return null;
            files.Add(new(name, size, ticks));
        }
        return new(lines.FirstOrDefault(""), files);
    }

    private void Write(Installation installed)
    {
        File.WriteAllLines(List + ".new", installed.Files.Select(file => file.ToString()).Prepend(installed.Build));
        File.Move(List + ".new", List, overwrite: true);
    }

    private void RemoveOthers(HashSet<string> kept)
    {
        foreach (var part in Parts.Select(part => Path.Combine(to, part)).Where(Directory.Exists))
            foreach (var file in Directory.EnumerateFiles(part, "*", SearchOption.AllDirectories).ToArray())
                if (!kept.Contains(NameIn(to, file)))
                    File.Delete(file);
    }
}
