namespace Engine;

/// <summary>A file of packed assets. What was loaded from it goes with it.</summary>
public sealed class Bundle : Living
{
    private static readonly Dictionary<string, Bundle> OpenOnes = new(StringComparer.OrdinalIgnoreCase);

    private readonly Dictionary<string, List<BundleEntry>> entries = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<BundleEntry, Asset?> loaded = [];
    private readonly FileStream file;
    private readonly byte[]? opened;

    private Bundle(string name, FileStream file, List<BundleEntry> all, byte[]? opened)
    {
        Name = name;
        this.file = file;
        this.opened = opened;
        foreach (var entry in all)
        {
            if (!entries.TryGetValue(entry.Name, out var same))
                entries[entry.Name] = same = [];
            same.Add(entry);
        }
    }

    public string Name { get; }

    /// <summary>The names of all assets.</summary>
    public IEnumerable<string> AssetNames => entries.Keys;

    /// <summary>An open bundle by name, or none.</summary>
    public static Bundle? Get(string name) => OpenOnes.GetValueOrDefault(name);

    /// <summary>Opens a file under a name; none, and one line in the log, when it is missing or damaged.</summary>
    public static Bundle? Open(string path, string name, string? key = null)
    {
        if (OpenOnes.TryGetValue(name, out var known))
            return known;
        FileStream? file = null;
        try
        {
            file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, 1);
            var (table, opened) = BundleFile.Read(file, key);
            return OpenOnes[name] = new Bundle(name, file, table, opened);
        }
        catch (Exception failure) when (failure is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            file?.Dispose();
            if (failure is not (FileNotFoundException or DirectoryNotFoundException))
                Log.Error($"Bundle '{path}' can't be opened: {failure.Message}");
            return null;
        }
    }

    /// <summary>Opens a file on another thread.</summary>
    public static BundleOpening OpenInSteps(string path, string name, string? key = null) => new(path, name, key);

    /// <summary>Loads an asset by name and type; none when there is no such asset, or it is damaged.</summary>
    public T? Load<T>(string name) where T : class => Load(name, typeof(T)) as T;

    public Asset? Load(string name, Type type)
    {
        if (IsGone || !entries.TryGetValue(name, out var same))
            return null;
        foreach (var entry in same)
            if (Load(entry) is { } asset && type.IsInstanceOfType(asset))
                return asset;
        return null;
    }

    /// <summary>Loads an asset on another thread as far as possible.</summary>
    public AssetLoading LoadInSteps(string name, Type? type = null) => new(this, name, type ?? typeof(Asset));

    /// <summary>Unloads everything that came from this bundle, and closes the file.</summary>
    public void Unload()
    {
        if (IsGone)
            return;
        IsGone = true;
        OpenOnes.Remove(Name);
        foreach (var asset in loaded.Values)
            asset?.Unload();
        loaded.Clear();
        file.Dispose();
    }

    public static void UnloadAll()
    {
        foreach (var bundle in OpenOnes.Values.ToArray())
            bundle.Unload();
    }

    /// <summary>The entry's bytes; safe on any thread.</summary>
    internal byte[] Read(BundleEntry entry)
    {
        if (opened is not null)
            return opened.AsSpan((int)entry.Offset, entry.Length).ToArray();
        var bytes = new byte[entry.Length];
        for (var done = 0; done < bytes.Length;)
        {
            var count = RandomAccess.Read(file.SafeFileHandle, bytes.AsSpan(done), entry.Offset + done);
            if (count == 0)
                throw new EndOfStreamException();
            done += count;
        }
        return bytes;
    }

    internal IReadOnlyList<BundleEntry> Find(string name) => entries.GetValueOrDefault(name) ?? (IReadOnlyList<BundleEntry>)[];

    internal Asset? Known(BundleEntry entry) => loaded.GetValueOrDefault(entry);

    /// <summary>Keeps an asset that was read elsewhere; the first one of an entry counts.</summary>
    internal Asset? Keep(BundleEntry entry, Asset? asset)
    {
        if (IsGone)
        {
            asset?.Unload();
            return null;
        }
        if (loaded.TryGetValue(entry, out var known))
        {
            if (asset != known)
                asset?.Unload();
            return known;
        }
        return loaded[entry] = asset;
    }

    /// <summary>Reads an entry; a damaged one is named in the log and gives none.</summary>
    internal Asset? Make(BundleEntry entry, byte[]? bytes = null)
    {
        try
        {
            var reader = BundleReaders.Get(entry.Kind) ?? throw new InvalidDataException($"there is no reader for '{entry.Kind}'");
            var asset = reader(this, entry, bytes ?? Read(entry));
            if (asset.Name == "")
                asset.Name = entry.Name;
            return asset;
        }
        catch (Exception failure) when (failure is IOException or InvalidDataException or FormatException or ObjectDisposedException or IndexOutOfRangeException)
        {
            Log.Error($"'{entry.Name}' in bundle '{Name}' can't be read: {failure.Message}");
            return null;
        }
    }

    private Asset? Load(BundleEntry entry)
    {
        if (loaded.TryGetValue(entry, out var known) && (known is null || Alive(known)))
            return known;
        loaded.Remove(entry);
        return Keep(entry, Make(entry));
    }
}
