using System.Text.Json.Serialization;

namespace Adv;

/// <summary>A stored map. Its cells are in column order, and both sizes are last indices, not counts.</summary>
public struct MapData
{
    public int mapx;
    public int mapy;
    public TileData[]? data;

    /// <summary>Every cell with its position.</summary>
    /// <exception cref="InvalidDataException">There are too few.</exception>
    internal readonly IEnumerable<(Vector3 Position, TileData Tile)> Cells
    {
        get
        {
            var (depth, found) = (mapy + 1, data ?? []);
            var count = (mapx + 1) * depth;
            if (found.Length < count)
                throw new InvalidDataException($"its last cell is {mapx}, {mapy}, which makes {count} cells, and there are {found.Length}");
            return found.Take(count).Select((tile, cell) => (new Vector3(cell / depth, 0, cell % depth), tile));
        }
    }
}

/// <summary>Generates the deserialisation code at build time.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(MapData))]
internal sealed partial class MapJson : JsonSerializerContext;
