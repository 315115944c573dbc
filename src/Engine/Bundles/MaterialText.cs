using System.Globalization;

namespace Engine;

/// <summary>
/// Materials as people write them, one setting a line: "shader Glow", "additive", "queue 3100", then the shader's values by name:
/// "_OutlineColor #0b0f26", "_OutlineWidth 2", "_Mask effects/beam_mask".
/// </summary>
public static class MaterialText
{
    /// <exception cref="InvalidDataException">The text is no material.</exception>
    public static Material Read(string text, string name, AssetFinder find)
    {
        var lines = text.Split('\n', StringSplitOptions.TrimEntries);
        var settings = lines.Select((line, index) => (Words: line.Split(' ', 2, StringSplitOptions.TrimEntries), Number: index + 1))
            .Where(line => line.Words[0] != "" && !line.Words[0].StartsWith('#')).ToArray();
        var shader = settings.FirstOrDefault(line => line.Words[0] == "shader").Words is [_, var found] ? found : "";
        var material = new Material(shader) { Name = name };
        foreach (var (words, number) in settings)
        {
            var value = words.Length > 1 ? words[1] : "";
            try
            {
                Set(material, words[0], value, find);
            }
            catch (FormatException failure)
            {
                throw new InvalidDataException($"line {number}, {words[0]}: {failure.Message}", failure);
            }
        }
        return material;
    }

    private static void Set(Material material, string name, string value, AssetFinder find)
    {
        if (name == "shader")
            return;
        if (name == "additive")
            material.IsAdditive = true;
        else if (name == "queue")
            material.Queue = int.Parse(value, CultureInfo.InvariantCulture);
        else if (value.StartsWith('#'))
            material.Values.Set(name, (Color)TextValue.Parse(value, typeof(Color)));
        else if (value.Contains('/'))
            material.Values.Set(name, find(value, typeof(Texture)) as Texture ?? (find(value, typeof(Sprite)) as Sprite)?.Texture);
        else if (value.Contains(' '))
            material.Values.Set(name, (Vector4)TextValue.Parse(value, typeof(Vector4)));
        else
            material.Values.Set(name, (float)TextValue.Parse(value, typeof(float)));
    }
}
