using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using Engine;

namespace Authoring.Check;

/// <summary>Checks that figures have the animations that records name, and that the speakers of stories have a face.</summary>
internal sealed class FigureCheck(ContentBuild build, RecordReader records)
{
    private const string Story = "PlotFactory";

    private readonly Dictionary<string, SkeletonData?> figures = [];

    public void Run()
    {
        var all = records.All.Where(static record => record.Element.Attribute("resDir") is not null).SelectMany(FiguresOf).SelectMany(static figure => figure.AnimationNames).ToHashSet();
        foreach (var record in records.All)
        {
            var own = new Lazy<string[]>(() => [.. FiguresOf(record).SelectMany(static figure => figure.AnimationNames)]);
            foreach (var attribute in record.Element.Attributes())
                if (attribute.Name.LocalName.EndsWith("aniName", StringComparison.OrdinalIgnoreCase) && attribute.Value != "")
                    CheckAnimation(record, attribute, own.Value, all);
            foreach (var attribute in record.Element.Descendants().Attributes("faceID"))
                if (attribute.Value is not ("0" or "-1") && !records.Has(Story, attribute.Value))
                    build.Faults.Add(record.PlaceOf(attribute), $"faceID: there is no {Story} '{attribute.Value}'");
        }
    }

    // An action's states don't say which figure they belong to.
    private void CheckAnimation(WrittenRecord record, XAttribute attribute, string[] own, HashSet<string> all)
    {
        if (own.Length > 0 && !own.Contains(attribute.Value))
            build.Faults.Add(record.PlaceOf(attribute), $"{attribute.Name}: its figure has no '{attribute.Value}', only {string.Join(", ", own)}");
        else if (record.Factory is UnitStateFactory && all.Count > 0 && !all.Contains(attribute.Value))
            build.Faults.Add(record.PlaceOf(attribute), $"{attribute.Name}: no figure has '{attribute.Value}'");
    }

    private IEnumerable<SkeletonData> FiguresOf(WrittenRecord record)
    {
        var view = (string?)record.Element.Attribute("unitViewID") is { } name ? records.Get(nameof(UnitViewFactory), name) : record;
        var path = (string?)(view?.Element.Attribute("resDir") ?? view?.Element.Attribute("resUrl")) ?? "";
        if (!figures.TryGetValue(path, out var figure))
            figures[path] = figure = Load(path);
        return figure is null ? [] : [figure];
    }

    private SkeletonData? Load(string path)
    {
        var bundle = build.Places[path.ToLowerInvariant()].FirstOrDefault();
        return bundle is null ? null : Bundle.Open(build.PathOf(bundle), bundle, build.BundleKey)?.Load<SkeletonData>(path[(path.LastIndexOf('/') + 1)..]);
    }
}
