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
    private const int DigestLength = 8;

    /// <summary>The folders of the content.</summary>
    public static readonly string[] Parts = ["Asset", "Config", "BinaryConfig", "Translate", "Script"];

    // A check for damaged files would take half-written ones for damaged.
    private readonly Lock _writing = new();

    private long _done;
    private long _total = 1;

    /// <param name="Digest">Detects a damaged file. Files are hashed only while something is installed or after a failure.</param>
    private readonly record struct InstalledFile(string Name, long Length, string Digest)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Length} {Digest} {Name}");
    }

    /// <param name="Stamp">A digest of the shipped files' lengths and times: while it stays the same, nothing has to be read.</param>
    /// <param name="Build">A digest of the shipped files' contents.</param>
    private sealed record Installation(string Stamp, string Build, List<InstalledFile> Files);

    /// <summary>From 0 to 1; thread-safe.</summary>
    public float Progress => (float)Interlocked.Read(ref _done) / Interlocked.Read(ref _total);

    private string List => Path.Combine(to, ListName);

    /// <summary>Whether files are missing or truncated, or the shipped files may belong to another build of the game.</summary>
    public bool IsNeeded() => Read() is not { } installed || installed.Stamp != StampOf(Shipped()) || installed.Files.Exists(IsLost) ||
        // Without a version file the shipped content is wanted, not that of an update.
        !File.Exists(versionFile) && installed.Build != DigestOf(installed.Files);

    public void Run()
    {
        using var alone = _writing.EnterScope();
        var files = Shipped();
        var shipped = Describe(from, files);
        var build = DigestOf(shipped);
        var wanted = File.Exists(versionFile) && Read() is { } installed && installed.Build == build ? installed.Files : shipped;
        var missing = FindDamaged(wanted);
        Directory.CreateDirectory(to);
        File.Delete(List);
        // An update stays if the shipped content can replace all of its lost files; otherwise it has to be downloaded again.
        if (missing.Except(shipped).Any())
            (wanted, missing) = (shipped, FindDamaged(shipped));
        if (wanted == shipped)
        {
            File.Delete(versionFile);
            RemoveOthers(shipped.Select(file => file.Name).ToHashSet());
        }
        Interlocked.Exchange(ref _done, 0);
        Interlocked.Exchange(ref _total, missing.Sum(file => file.Length) + 1);
        foreach (var file in missing)
        {
            var target = Path.Combine(to, file.Name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            // The shipped files may be read-only, but their copies must be replaceable, also one whose copying was interrupted.
            if (File.Exists(target))
                File.SetAttributes(target, FileAttributes.Normal);
            File.Copy(Path.Combine(from, file.Name), target, overwrite: true);
            File.SetAttributes(target, FileAttributes.Normal);
            Interlocked.Add(ref _done, file.Length);
        }
        Flush(missing.Select(file => Path.Combine(to, file.Name)));
        Write(new(StampOf(files), build, wanted));
        KeptFile.Replace(List, List + ".new");
        Interlocked.Increment(ref _done);
    }

    /// <summary>Removes corrupted files, such as after a power cut, so that the next start replaces them.</summary>
    public void RemoveDamaged()
    {
        using var alone = _writing.EnterScope();
        // Missing and truncated files are replaced anyway.
        foreach (var file in FindDamaged(Read()?.Files ?? []).Where(file => !IsLost(file)))
        {
            Log.Warning($"'{file.Name}' is damaged, and the next start installs it again.");
            File.Delete(Path.Combine(to, file.Name));
        }
    }

    /// <summary>Installs the files of an update's packs over the installed ones; where several hold the same file the last one counts.</summary>
    /// <param name="without">The names of files that the new version no longer has.</param>
    /// <param name="staging">A folder on the same disk. All packs are expanded there first, so that a damaged one or a full disk harms nothing.</param>
    /// <returns>The names of all files that were written.</returns>
    /// <exception cref="InvalidDataException">A pack is damaged, or its bundles are locked with another key than this game's.</exception>
    public HashSet<string> Add(IEnumerable<string> packs, IEnumerable<string> without, string staging)
    {
        using var alone = _writing.EnterScope();
        Directory.CreateDirectory(staging);
        foreach (var pack in packs)
            if (!UtilsJab.Decode(pack, staging, Encoding.UTF8, BufferSize))
                throw new InvalidDataException($"'{pack}' is no whole pack.");
        // All bundles have the same key. A game that couldn't open them would never start again.
        var manifest = Path.Combine(staging, "Asset/Asset");
        if (File.Exists(manifest))
            BundleFile.Check(manifest, HotfixSetting.Instance.bundleKey);
        var installed = Read() ?? throw new InvalidOperationException("An update needs the shipped content below it.");
        var fresh = Describe(staging, new DirectoryInfo(staging).EnumerateFiles("*", SearchOption.AllDirectories));
        Flush(fresh.Select(file => Path.Combine(staging, file.Name)));
        var files = installed.Files.ToDictionary(file => file.Name);
        foreach (var name in without)
            files.Remove(name);
        foreach (var file in fresh)
            files[file.Name] = file;
        Write(installed with { Files = [.. files.Values] });
        File.Delete(List);
        foreach (var file in fresh)
        {
            var target = Path.Combine(to, file.Name);
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            KeptFile.Replace(target, Path.Combine(staging, file.Name));
        }
        KeptFile.Replace(List, List + ".new");
        return [.. fresh.Select(file => file.Name)];
    }

    private bool IsLost(InstalledFile file) => new FileInfo(Path.Combine(to, file.Name)) is not { Exists: true } found || found.Length != file.Length;

    private List<InstalledFile> FindDamaged(List<InstalledFile> files) =>
        [.. files.AsParallel().AsOrdered().Where(file => IsLost(file) || !IsWhole(file))];

    private bool IsWhole(InstalledFile file)
    {
        // One that can't be opened is held by another program, and not damaged.
        using var content = File.OpenRead(Path.Combine(to, file.Name));
        try
        {
            return Short(SHA256.HashData(content)) == file.Digest;
        }
        catch (IOException)
        {
            // The disk itself may be damaged there.
            return false;
        }
    }

    private FileInfo[] Shipped() => [.. Parts
        .Select(part => new DirectoryInfo(Path.Combine(from, part))).Where(part => part.Exists)
        .SelectMany(part => part.EnumerateFiles("*", SearchOption.AllDirectories))
        .OrderBy(file => file.FullName, StringComparer.Ordinal)];

    private static List<InstalledFile> Describe(string folder, IEnumerable<FileInfo> files) =>
        [.. files.AsParallel().AsOrdered().Select(file => new InstalledFile(NameIn(folder, file.FullName), file.Length, DigestOf(file.FullName)))];

    private static string NameIn(string folder, string file) => Path.GetRelativePath(folder, file).Replace('\\', '/');

    private string StampOf(FileInfo[] shipped) =>
        DigestOf(shipped.Select(file => string.Create(CultureInfo.InvariantCulture, $"{file.Length} {file.LastWriteTimeUtc.Ticks} {NameIn(from, file.FullName)}")));

    private static string DigestOf(List<InstalledFile> files) => DigestOf(files.Select(file => file.ToString()).Order(StringComparer.Ordinal));

    private static string DigestOf(IEnumerable<string> lines) => Short(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', lines))));

    private static string DigestOf(string path)
    {
        using var file = File.OpenRead(path);
        return Short(SHA256.HashData(file));
    }

    private static string Short(byte[] digest) => Convert.ToHexString(digest.AsSpan(0, DigestLength));

    // The list must not be on the disk before the files that it names.
    private static void Flush(IEnumerable<string> paths) => Parallel.ForEach(paths, static path =>
    {
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write);
        RandomAccess.FlushToDisk(file);
    });

    private Installation? Read()
    {
        if (!File.Exists(List) || File.ReadAllLines(List) is not [var first, .. var lines] || first.Split(' ') is not [var stamp, var build])
            return null;
        var files = new List<InstalledFile>();
        foreach (var line in lines)
        {
            if (line.Split(' ', 3) is not [var length, var digest, var name] || !long.TryParse(length, out var size))
                return null;
            files.Add(new(name, size, digest));
        }
        return new(stamp, build, files);
    }

    // Written beside the old list, which it replaces once the files are installed.
    private void Write(Installation installed)
    {
        File.WriteAllLines(List + ".new", installed.Files.Select(file => file.ToString()).Prepend($"{installed.Stamp} {installed.Build}"));
        Flush([List + ".new"]);
    }

    private void RemoveOthers(HashSet<string> kept)
    {
        foreach (var part in Parts.Select(part => Path.Combine(to, part)).Where(Directory.Exists))
            foreach (var file in Directory.EnumerateFiles(part, "*", SearchOption.AllDirectories).ToArray())
                if (!kept.Contains(NameIn(to, file)))
                    File.Delete(file);
    }
}
