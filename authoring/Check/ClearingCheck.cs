using System.Text.Json;
using Adv;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Checks that the clearings of the wood can be built: one that can't ends the game as soon as a player enters it.</summary>
internal static class ClearingCheck
{
    private const int Start = 1;

    public static void Run(ContentBuild build, RecordReader records)
    {
        foreach (var file in build.Content.In("templates/Adv/data", ".json"))
            build.Faults.Try(file.Name, () =>
            {
                using var json = file.ReadJson();
                var missing = json.Deserialize(MapJson.Default.MapData).Cells.SelectMany(cell => Missing(cell.Tile, build, records), static (cell, what) => (cell.Position, What: what));
                // Many cells may lack the same thing.
                foreach (var (cell, what) in missing.DistinctBy(static one => one.What))
                    build.Faults.Add(file.Name, $"cell {cell.x}, {cell.z}: there is no {what}");
            });
    }

    private static IEnumerable<string> Missing(TileData cell, ContentBuild build, RecordReader records)
    {
        var (ground, building, group) = ($"Adv/Art/Tile/Forest/{cell.tileType}_{cell.tileid}", $"Adv/buildings/Orna{cell.buildID}", $"{cell.enemeyGroupID}");
        if (cell.tileType is not (TileType.None or TileType.Random) && !build.Places.Contains(ground))
            yield return $"'{ground}'";
        if (cell.buildID != 0 && !build.Places.Contains(building))
            yield return $"'{building}'";
        if (cell.enemeyGroupID is not (0 or Start) && !records.Has(nameof(EnemyGroupFactory), group) && !records.Has(nameof(MineGroupFactory), group))
            yield return $"group of foes or mines {group}";
    }
}
