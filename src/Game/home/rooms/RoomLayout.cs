using System.Text;
using System.Text.Json;

namespace tarn.home;

/// <summary>A piece of furniture in a layout.</summary>
internal readonly record struct PlacedPiece(int Id, int X, int Y, int Z, string Ufid, int Skin);

/// <summary>Serialises a room's furniture as JSON, in one format for this machine and one for the server.</summary>
internal static class RoomLayout
{
    private static readonly JsonDocumentOptions Lenient = new() { AllowTrailingCommas = true };

    // Home.lua finds the pieces by a pattern, which needs these fields in this order.
    public static string Write(RoomVO room)
    {
        var text = new StringBuilder("{");
        var count = 0;
        foreach (var piece in Owned(room))
            text.Append($"\"{count++}\":[{{\"id\":{piece.ca.id},\"ufid\":{Bare(piece.ufid)},\"skinId\":{piece.SkinId},\"x\":{piece.PosX},\"y\":{piece.PosY},\"z\":{piece.PosZ}}}],");
        return text.Append('}').ToString();
    }

    public static string WriteForServer(RoomVO room) =>
        $"[{string.Join(',', Owned(room).Select(piece => $"{{\"id\":{Quoted(piece.ufid)},\"x\":{piece.PosX},\"y\":{piece.PosY},\"z\":{piece.PosZ}}}"))}]";

    /// <summary>Reads all values as strings; trailing commas are allowed.</summary>
    public static Dictionary<string, List<Dictionary<string, string>>> Read(string json)
    {
        using var text = JsonDocument.Parse(json, Lenient);
        var read = new Dictionary<string, List<Dictionary<string, string>>>();
        foreach (var entry in text.RootElement.EnumerateObject())
            read[entry.Name] = [.. entry.Value.EnumerateArray().Select(piece => piece.EnumerateObject().ToDictionary(value => value.Name, value => value.Value.ToString()))];
        return read;
    }

    public static List<PlacedPiece> PiecesOf(Dictionary<string, List<Dictionary<string, string>>> layout) =>
        [.. layout.Values.SelectMany(static entries => entries).Select(static entry => new PlacedPiece(
            int.Parse(entry["id"]), int.Parse(entry["x"]), int.Parse(entry["y"]), int.Parse(entry["z"]), entry["ufid"],
            entry.TryGetValue("skinId", out var skin) ? int.Parse(skin) : 0))];

    public static string Quoted(string text) => $"\"{JsonEncodedText.Encode(text)}\"";

    private static IEnumerable<HomeFurniture> Owned(RoomVO room) => room.wallFurniture.Concat(room.floorFurniture).Where(piece => !piece.ca.isDefault);

    // Numbers are written without quotes; anything else would make the JSON invalid.
    private static string Bare(string ufid) => ufid.Length > 0 && ufid.All(char.IsAsciiDigit) && (ufid.Length == 1 || ufid[0] != '0') ? ufid : Quoted(ufid);
}
