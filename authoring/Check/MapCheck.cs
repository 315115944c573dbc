using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Checks that each level of a chapter has a place on the map, and each side branch the rails that it starts with.</summary>
internal static class MapCheck
{
    private const string Map = "templates/UI/Chapter/ChapterMap.xml";

    public static void Run(ContentFolder content, RecordReader records, Faults faults)
    {
        if (content.Find(Map)?.TryReadXml() is not { } map)
            return;
        foreach (var chapter in records.All.Where(static record => record.Factory is ChapterFactory))
        {
            var parent = (string?)chapter.Element.Attribute("isNight") == "true" ? "Night" : "Places";
            var places = map.Descendants("Object").Where(place => (string?)place.Parent!.Attribute("name") == parent).Select(static place => (string?)place.Attribute("name")).ToHashSet();
            foreach (var level in chapter.Rows("stageInfoList"))
                if ($"Place_{(string?)level.Attribute("index")}" is var place && !places.Contains(place))
                    faults.Add(chapter.PlaceOf(level), $"level '{(string?)level.Attribute("levelId")}' has no place: '{parent}' in {Map} lacks an object '{place}'");
            var rails = chapter.Rows("pathList").Select(static path => $"Group_Route_{(string?)path.Attribute("start")}_{(string?)path.Attribute("finish")}").ToArray();
            foreach (var name in chapter.Rows("subLevelList").Attributes("nodeName"))
                if (!rails.Contains(name.Value))
                    faults.Add(chapter.PlaceOf(name), $"nodeName: there are no rails '{name.Value}', only {string.Join(", ", rails)}");
        }
    }
}
