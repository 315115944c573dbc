using System.Globalization;

namespace Engine;

/// <summary>
/// Meshes as people write them: upright plates that face the camera, one a line and each a part with a material of its own, such as
/// "plate -2 0 4 3 0.1": its left and lower edge, width and height, and how far back it stands. "#" starts a comment.
/// </summary>
public static class MeshText
{
    /// <exception cref="InvalidDataException">The text is no mesh.</exception>
    public static Mesh Read(string text, string name)
    {
        var vertices = new List<MeshVertex>();
        var parts = new List<uint[]>();
        foreach (var (line, number) in text.Split('\n').Select((line, index) => (line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries), index + 1)))
        {
            if (line.Length == 0)
                continue;
            var sizes = line.Skip(1).Select(word => float.TryParse(word, CultureInfo.InvariantCulture, out var size) ? size : float.NaN).ToArray();
            if (line[0] != "plate" || sizes.Length is < 4 or > 5 || sizes.Any(float.IsNaN))
                throw new InvalidDataException($"line {number} is no plate with its left and lower edge, width and height");
            parts.Add(AddPlate(vertices, new(sizes[0], sizes[1], sizes.ElementAtOrDefault(4)), sizes[2], sizes[3]));
        }
        return new([.. vertices], [.. parts]) { Name = name };
    }

    private static uint[] AddPlate(List<MeshVertex> vertices, Vector3 corner, float width, float height)
    {
        var first = (uint)vertices.Count;
        foreach (var (u, v) in new[] { (0, 0), (0, 1), (1, 1), (1, 0) })
            vertices.Add(new(corner + new Vector3(width * u, height * v, 0), new(0, 0, -1), u, v));
        return [first, first + 1, first + 2, first, first + 2, first + 3];
    }
}
