using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Authoring.Steps;
using Engine;

namespace Authoring.Build;

/// <summary>Turns a content folder into bundles; a bundle is made again only when something in it has changed.</summary>
public sealed class ContentBuild(string contentFolder, string outputFolder)
{
    /// <summary>Increase it when the same files produce different bundles.</summary>
    private const int Format = 9;

    private const string ManifestName = "Asset";
    private const string StrategyName = "packingStrategy.txt";

    // The longest work comes first, so that it doesn't run alone at the end.
    private static readonly IBuildStep[] Steps = [new VideoStep(), new SoundStep(), new SkeletonStep(), new PictureStep(), new TemplateStep(), new SceneStep(), new TextIconStep()];

    private readonly string _assetFolder = Path.Combine(outputFolder, "Asset");
    private BuildJob[] _jobs = [];
    private readonly string _stateFile = Path.Combine(outputFolder, "bundles.json");

    public Faults Faults { get; } = new();

    /// <summary>The encryption key of the bundles, with 16 characters; without one, they aren't encrypted.</summary>
    public string? BundleKey { get; init; }

    /// <summary>The names of all bundles of the last run.</summary>
    public IReadOnlyList<string> Bundles { get; private set; } = [];

    /// <summary>The number of bundles that the last run has built.</summary>
    public int Made { get; private set; }

    /// <summary>The bundles in which each path lies; capital letters don't matter.</summary>
    public ILookup<string, string> Places { get; private set; } = Array.Empty<string>().ToLookup(path => path);

    /// <summary>What the last run has read.</summary>
    public ContentFolder Content { get; private set; } = new([]);

    public string OutputFolder => outputFolder;

    public void Run()
    {
        var content = Content = ContentFolder.Read(contentFolder);
        var strategy = content.Find(StrategyName) ?? new(StrategyName, []);
        var rule = new BundleRule(strategy.Text, Faults);
        _jobs = Steps.SelectMany(step => step.Plan(content, rule, Faults)).Where(job => job.Bundle != "").ToArray();
        Places = _jobs.SelectMany(job => job.Provides.Select(path => (Path: path.ToLowerInvariant(), job.Bundle))).Distinct().ToLookup(place => place.Path, place => place.Bundle, StringComparer.OrdinalIgnoreCase);
        var known = ReadState();
        var state = new SortedDictionary<string, BundleState>(StringComparer.Ordinal);
        var bundles = _jobs.GroupBy(job => job.Bundle);
        Parallel.ForEach(Partitioner.Create(bundles, EnumerablePartitionerOptions.NoBuffering), bundle =>
        {
            var made = known.GetValueOrDefault(bundle.Key);
            if (made is not { References: { } references } || made.Key != KeyOf(bundle, references) || !File.Exists(PathOf(bundle.Key)))
                made = Make(bundle.Key, [.. bundle]) ?? Old(bundle.Key, made);
            if (made is null)
                return;
            lock (state)
                state[bundle.Key] = made;
        });
        Bundles = [.. state.Keys];
        if (Made > 0 || state.Count != known.Count || !File.Exists(PathOf(ManifestName)))
            Finish(known, state);
        if (!File.Exists(PathOf(StrategyName)) || !File.ReadAllBytes(PathOf(StrategyName)).AsSpan().SequenceEqual(strategy.Bytes))
            File.WriteAllBytes(PathOf(StrategyName), strategy.Bytes);
    }

    public string PathOf(string bundle) => Path.Combine(_assetFolder, bundle);

    /// <summary>Loads what lies at a path, or none.</summary>
    public T? Load<T>(string path) where T : class =>
        Places[path].Select(bundle => Bundle.Open(PathOf(bundle), bundle, BundleKey)?.Load<T>(PictureStep.NameOf(path))).FirstOrDefault(static found => found is not null);

    /// <summary>The files that an asset of a bundle was made from.</summary>
    public IEnumerable<string> SourcesOf(string bundle, string asset) => SourcesOf(_jobs.Where(job => job.Bundle == bundle), asset);

    private static IEnumerable<string> SourcesOf(IEnumerable<BuildJob> jobs, string asset) =>
        from job in jobs
        from place in job.Provides.Select((path, index) => (Name: PictureStep.NameOf(path), File: job.Inputs[Math.Min(index, job.Inputs.Count - 1)].Name))
        where place.Name.Equals(Path.ChangeExtension(asset, null), StringComparison.OrdinalIgnoreCase)
        select place.File;

    // A bundle that can't be built keeps its last good version; the next run tries again.
    private BundleState? Old(string name, BundleState? made) => made is not null && File.Exists(PathOf(name)) ? made with { Key = "" } : null;

    // The key includes the targets of the references: a moved picture changes the templates that show it.
    private string KeyOf(IEnumerable<BuildJob> jobs, string[] references) =>
        Hash([Format.ToString(), BundleKey ?? "", .. jobs.SelectMany(job => job.Inputs.Select(file => file.Name + file.Hash).Append(job.Settings)), .. references.SelectMany(path => Places[path].Prepend(path))]);

    private BundleState? Make(string name, BuildJob[] jobs)
    {
        var assets = new List<PackedAsset>();
        foreach (var job in jobs)
            if (!Faults.Try(job.Inputs[0].Name, () => assets.AddRange(job.Make())))
                return null;
        foreach (var twin in assets.GroupBy(asset => (asset.Name.ToLowerInvariant(), asset.Kind)).Where(same => same.Count() > 1))
            Faults.Add(string.Join(" and ", SourcesOf(jobs, twin.Key.Item1)), $"bundle '{name}' has two assets '{twin.Key.Item1}'");
        var references = assets.SelectMany(ReferencesOf).Distinct().Order(StringComparer.Ordinal).ToArray();
        var needed = references.SelectMany(path => Places[path]).ToHashSet();
        var packed = assets.Select(asset => (asset.Name, asset.Kind, WithReferences(asset), asset.Bytes)).ToArray();
        BundleFile.Write(PathOf(name), packed, BundleKey);
        // Neither holds any more: an interrupted build starts over, and ./play has to build.
        File.Delete(_stateFile);
        File.Delete(Path.Combine(outputFolder, "built"));
        needed.Remove(name);
        lock (Faults)
            Made++;
        return new(KeyOf(jobs, references), [.. needed.Order(StringComparer.Ordinal)], references);
    }

    private string WithReferences(PackedAsset asset)
    {
        var data = new StringBuilder(asset.Data);
        foreach (var path in ReferencesOf(asset))
            foreach (var bundle in Places[path])
                data.Append('\n').Append(path).Append('|').Append(bundle);
        return data.ToString();
    }

    private static IEnumerable<string> ReferencesOf(PackedAsset asset) =>
        (asset.References ?? []).Select(path => path.ToLowerInvariant()).Distinct().Order(StringComparer.Ordinal);

    // The manifest names what a bundle needs, and what that needs in turn.
    private void Finish(Dictionary<string, BundleState> known, SortedDictionary<string, BundleState> state)
    {
        foreach (var old in known.Keys.Except(state.Keys))
            File.Delete(PathOf(old));
        var manifest = state.Keys.ToDictionary(name => name, name => AllNeeds(name, state));
        BundleFile.Write(PathOf(ManifestName), [("manifest", "text", "", JsonSerializer.SerializeToUtf8Bytes(manifest))], BundleKey);
        File.WriteAllText(_stateFile, JsonSerializer.Serialize(state));
    }

    private static string[] AllNeeds(string name, SortedDictionary<string, BundleState> state)
    {
        var all = new SortedSet<string>(StringComparer.Ordinal);
        var waiting = new Stack<string>([name]);
        while (waiting.TryPop(out var next))
            foreach (var needed in state.GetValueOrDefault(next)?.Needs ?? [])
                if (needed != name && all.Add(needed))
                    waiting.Push(needed);
        return [.. all];
    }

    private Dictionary<string, BundleState> ReadState()
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, BundleState>>(File.ReadAllText(_stateFile)) ?? [];
        }
        catch (Exception failure) when (failure is IOException or JsonException)
        {
            return [];
        }
    }

    private static string Hash(IEnumerable<string> parts) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', parts))));

    /// <param name="Key">Identifies everything that the bundle was made from.</param>
    /// <param name="Needs">The other bundles that its assets name.</param>
    /// <param name="References">The paths in its assets that lead to others, or may do so some day.</param>
    private sealed record BundleState(string Key, string[] Needs, string[] References);
}
