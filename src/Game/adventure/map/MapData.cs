using System.Text.Json.Serialization;

namespace Adv;

/// <summary>A stored map. Its cells are in column order, and both sizes are last indices, not counts.</summary>
public struct MapData
{
    public int mapx;
    public int mapy;
    public TileData[]? data;
}

/// <summary>Generates the deserialisation code at build time.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(MapData))]
internal sealed partial class MapJson : JsonSerializerContext;
