using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using Engine;

namespace Authoring.Check;

/// <summary>Checks that figures have the animations and skins that records name, and that the speakers of stories have a face.</summary>
internal sealed class FigureCheck(ContentBuild build, RecordReader records)
{
    private const string Story = "PlotFactory";

    public void Run()
    {
        var allAnimations = build.Content.In("art/skeletons", ".json").SelectMany(file => FigureAt(file.PathBelow("art"))).SelectMany(static figure => figure.AnimationNames).ToHashSet();
        foreach (var record in records.All)
        {
            var animations = new Lazy<string[]>(() => [.. FiguresOf(record).SelectMany(static figure => figure.AnimationNames)]);
            foreach (var attribute in record.Element.Attributes())
                if (attribute.Name.LocalName.EndsWith("aniName", StringComparison.OrdinalIgnoreCase) && attribute.Value != "")
                    CheckAnimation(record, attribute, animations.Value, allAnimations);
            if (record.Element.Attribute("skin") is { Value: not "" } skin && FiguresOf(record).Any(figure => figure.FindSkin(skin.Value) is null))
                build.Faults.Add(record.PlaceOf(skin), $"skin: its figure has no '{skin.Value}'");
            foreach (var attribute in record.Element.Descendants().Attributes("faceID"))
                if (attribute.Value is not ("0" or "-1") && !records.Has(Story, attribute.Value))
                    build.Faults.Add(record.PlaceOf(attribute), $"faceID: there is no {Story} '{attribute.Value}'");
        }
    }

    // An action's states don't say which figure they belong to.
    private void CheckAnimation(WrittenRecord record, XAttribute attribute, string[] animations, HashSet<string> allAnimations)
    {
        if (animations.Length > 0 && !animations.Contains(attribute.Value))
            build.Faults.Add(record.PlaceOf(attribute), $"{attribute.Name}: its figure has no '{attribute.Value}', only {string.Join(", ", animations)}");
        else if (record.Factory is UnitStateFactory && allAnimations.Count > 0 && !allAnimations.Contains(attribute.Value))
            build.Faults.Add(record.PlaceOf(attribute), $"{attribute.Name}: no figure has '{attribute.Value}'");
    }

    private SkeletonData[] FiguresOf(WrittenRecord record)
    {
        var view = (string?)record.Element.Attribute("unitViewID") is { } name ? records.Get(nameof(UnitViewFactory), name) : record;
        // In stories, somebody can be another figure than in fights.
        return FigureAt((string?)(view?.Element.Attribute("skelUrl") ?? view?.Element.Attribute("resDir") ?? view?.Element.Attribute("resUrl")) ?? "");
    }

    private SkeletonData[] FigureAt(string path) => build.Load<SkeletonData>(path) is { } figure ? [figure] : [];
}
