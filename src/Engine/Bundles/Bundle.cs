using System.Buffers;

namespace Engine;

/// <summary>A file of packed assets, each loaded when it is first asked for, and unloaded with the bundle.</summary>
public sealed class Bundle : Living
{
    private static readonly Dictionary<string, Bundle> OpenBundles = new(StringComparer.OrdinalIgnoreCase);

    private readonly Dictionary<string, List<BundleEntry>> _entries = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<BundleEntry, Asset?> _loaded = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<BundleEntry> _underWay = new(ReferenceEqualityComparer.Instance);
    private readonly string _path;
    private readonly string? _key;
    private readonly FileStream _file;
    private readonly byte[]? _opened;

    private Bundle(string path, string name, string? key, FileStream file)
    {
        _path = path;
        Name = name;
        _key = key;
        _file = file;
        (var all, _opened) = BundleFile.Read(file, key);
        foreach (var entry in all)
        {
            if (!_entries.TryGetValue(entry.Name, out var same))
                _entries[entry.Name] = same = [];
            // Images are stored in two densities; only the one for this run is kept.
            var other = same.FindIndex(known => known.Reader == entry.Reader && known.Density != entry.Density);
            if (other < 0)
                same.Add(entry);
            else if (entry.Density == Picture.Density)
                same[other] = entry;
        }
    }

    /// <summary>Called, on any thread, when a file or something in it can't be read.</summary>
    public static Action? Damaged { get; set; }

    public string Name { get; }

    /// <summary>The names and classes of all assets.</summary>
    public IEnumerable<(string Name, Type Type)> Assets =>
        _entries.Values.SelectMany(same => same).Select(entry => (entry.Name, entry.Reader?.Type ?? typeof(Asset)));

    /// <summary>The open bundles.</summary>
    internal static IEnumerable<Bundle> All => OpenBundles.Values;

    /// <summary>An open bundle by name, or none.</summary>
    public static Bundle? Get(string name) => OpenBundles.GetValueOrDefault(name);

    /// <summary>Opens a file under a name; if it is missing or damaged, logs that and returns none.</summary>
    public static Bundle? Open(string path, string name, string? key = null) =>
        Get(name) ?? (BundleOpening.Join(path, name) is { } begun ? begun.Bundle : Publish(name, ReadFile(path, name, key)));

    /// <summary>Opens a file on another thread.</summary>
    public static BundleOpening OpenInSteps(string path, string name, string? key = null) => BundleOpening.Begin(path, name, key);

    public bool Has(string name, Type type) => Find(name, type) is not null;

    /// <summary>Whether a sprite lies on an atlas. Neither is loaded for that: each sprite on an atlas has an entry that names it.</summary>
    public bool IsOnAtlas(string sprite, string atlas) =>
        _entries.TryGetValue(sprite, out var same) && same.Exists(entry => entry.Data.Equals(atlas, StringComparison.OrdinalIgnoreCase));

    /// <summary>Loads an asset by name and type; none when there is no such asset, or it is damaged.</summary>
    public T? Load<T>(string name) where T : class => Load(name, typeof(T)) as T;

    public Asset? Load(string name, Type type)
    {
        if (Find(name, type) is not { } entry)
            return type == typeof(Texture) && Load<Sprite>(name) is { OwnsTexture: true } sprite ? sprite.Texture : null;
        if (_loaded.TryGetValue(entry, out var known) && (known is null || Alive(known)))
            return known;
        _loaded.Remove(entry);
        if (!_underWay.Add(entry))
        {
            Log.Error($"'{name}' in bundle '{Name}' needs itself.");
            return null;
        }
        var made = Begin(entry)();
        _underWay.Remove(entry);
        return Keep(entry, made);
    }

    /// <summary>Loads an asset on another thread as far as possible.</summary>
    public AssetLoading LoadInSteps(string name, Type? type = null) => new(this, name, type ?? typeof(Asset));

    /// <summary>Unloads everything that came from this bundle, and closes the file.</summary>
    public void Unload()
    {
        if (IsGone)
            return;
        IsGone = true;
        if (Get(Name) == this)
            OpenBundles.Remove(Name);
        foreach (var asset in _loaded.Values)
            asset?.Unload();
        _loaded.Clear();
        _file.Dispose();
    }

    public static void UnloadAll()
    {
        BundleOpening.ForgetAll();
        foreach (var bundle in OpenBundles.Values.ToArray())
            bundle.Unload();
    }

    /// <summary>Opens a file without registering it under its name; thread-safe.</summary>
    public static Bundle? ReadFile(string path, string name, string? key)
    {
        FileStream? file = null;
        try
        {
            file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, 1);
            return new Bundle(path, name, key, file);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            file?.Dispose();
            Log.Error($"Bundle '{path}' can't be opened: {failure.Message}");
            Damaged?.Invoke();
            return null;
        }
    }

    /// <summary>Registers a bundle and returns it; if one of the same name was opened meanwhile, returns that one instead.</summary>
    internal static Bundle? Publish(string name, Bundle? bundle)
    {
        var known = Get(name);
        if (known is null && Alive(bundle))
            return OpenBundles[name] = bundle;
        if (known != bundle)
            bundle?.Unload();
        return known;
    }

    /// <summary>Opens another bundle of the same build.</summary>
    internal Bundle? OpenBeside(string name)
    {
        var folder = _path.EndsWith(Name, StringComparison.OrdinalIgnoreCase) ? _path[..^Name.Length] : Path.GetDirectoryName(_path) + "/";
        return Open(folder + name, name, _key);
    }

    /// <summary>The first entry of a name whose asset is of the type.</summary>
    internal BundleEntry? Find(string name, Type type)
    {
        if (IsGone || !_entries.TryGetValue(name, out var same))
            return null;
        foreach (var entry in same)
            if (entry.Reader is null || type.IsAssignableFrom(entry.Reader.Type))
                return entry;
        return null;
    }

    internal Asset? Known(BundleEntry entry) => _loaded.GetValueOrDefault(entry);

    /// <summary>Stores an asset that was read on another thread and returns it; an entry that has one already keeps that.</summary>
    internal Asset? Keep(BundleEntry entry, Asset? asset)
    {
        if (IsGone)
        {
            asset?.Unload();
            return null;
        }
        if (!_loaded.TryGetValue(entry, out var known))
            return _loaded[entry] = asset;
        if (asset != known)
            asset?.Unload();
        return known;
    }

    /// <summary>Returns the function that creates the asset. It may run on another thread if the entry's reader is thread-safe.</summary>
    internal Func<Asset?> Begin(BundleEntry entry)
    {
        var read = Try(entry, () => (entry.Reader ?? throw new InvalidDataException($"there is no reader for '{entry.Kind}'")).Begin(this, entry));
        return () => read is null ? null : Try(entry, () =>
        {
            var bytes = entry.Reader!.FetchesBytes ? [] : Read(entry);
            var asset = read(bytes);
            if (entry.Reader.LeavesBytes)
                ArrayPool<byte>.Shared.Return(bytes);
            if (asset.Name == "")
                asset.Name = entry.Name;
            return asset;
        });
    }

    /// <summary>Runs a read for an entry; if the data is damaged, logs that and returns none.</summary>
    internal T? Try<T>(BundleEntry entry, Func<T> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            // Unloading closes the file while loads from it may still be running.
            if (!IsGone)
            {
                Log.Error($"'{entry.Name}' in bundle '{Name}' can't be read: {failure.Message}");
                Damaged?.Invoke();
            }
            return null;
        }
    }

    /// <summary>Reads an entry's first bytes; thread-safe.</summary>
    internal void Read(BundleEntry entry, Span<byte> into)
    {
        if (_opened is not null)
        {
            _opened.AsSpan((int)entry.Offset, into.Length).CopyTo(into);
            return;
        }
        for (var done = 0; done < into.Length;)
        {
            var count = RandomAccess.Read(_file.SafeFileHandle, into[done..], entry.Offset + done);
            if (count == 0)
                throw new EndOfStreamException();
            done += count;
        }
    }

    // A reader that doesn't keep the bytes gets a pooled array, which may be longer than needed.
    private byte[] Read(BundleEntry entry)
    {
        var bytes = entry.Reader!.LeavesBytes ? ArrayPool<byte>.Shared.Rent(entry.Length) : GC.AllocateUninitializedArray<byte>(entry.Length);
        Read(entry, bytes.AsSpan(0, entry.Length));
        return bytes;
    }
}
