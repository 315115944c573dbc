using System.Text.Json.Serialization;

namespace Adv;

/// <summary>A stored map. Its cells lie column by column, and both sides count from 0 to their last index.</summary>
public struct MapData
{
    public int mapx;
    public int mapy;
    public TileData[]? data;
}

/// <summary>Reads maps by code that is written at build time.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(MapData))]
internal sealed partial class MapJson : JsonSerializerContext;
