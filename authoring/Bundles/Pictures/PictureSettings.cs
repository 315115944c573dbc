using System.Globalization;
using SkiaSharp;

namespace Authoring.Pictures;

/// <summary>How one picture is made, as "art/pictures.txt" says.</summary>
public sealed record PictureSettings
{
    /// <summary>The sides that a nine-slice doesn't stretch: left, top, right, bottom.</summary>
    public float[] Border { get; init; } = [0, 0, 0, 0];

    /// <summary>The point around which a sprite in the world rotates and scales, measured from the lower left.</summary>
    public float[] Pivot { get; init; } = [0.5f, 0.5f];

    /// <summary>Has a texture of its own.</summary>
    public bool Alone { get; init; }

    /// <summary>Exists in one density only, since its look depends on the scale.</summary>
    public bool Once { get; init; }

    /// <summary>Only serves as a source for other pictures.</summary>
    public bool IsSource { get; init; }

    public float Scale { get; init; } = 1;

    /// <summary>The name of the folder's atlas, where the game expects another one than the default.</summary>
    public string? Atlas { get; init; }

    /// <summary>The size that the file must have.</summary>
    public float[]? Size { get; init; }

    /// <summary>The file that the picture is made from, when that isn't its own.</summary>
    public string? From { get; init; }

    /// <summary>The id of the only group of the file that is drawn, or none for all of it.</summary>
    public string? Group { get; init; }

    /// <summary>The part of the file that is shown: x, y, width, height.</summary>
    public float[]? Crop { get; init; }

    public SKRect? CropBox => Crop is [var x, var y, var width, var height] ? SKRect.Create(x, y, width, height) : null;

    /// <summary>When this changes, the picture is built again.</summary>
    public override string ToString() => FormattableString.Invariant(
        $"{string.Join(' ', Border)}|{string.Join(' ', Pivot)}|{Alone}|{Once}|{Scale}|{From}|{Group}|{Atlas}|{string.Join(' ', Size ?? [])}|{string.Join(' ', Crop ?? [])}");

    /// <exception cref="FormatException">The words are no settings.</exception>
    public static PictureSettings Apply(PictureSettings settings, ReadOnlySpan<string> words)
    {
        for (var index = 0; index < words.Length; index++)
        {
            var rest = words[(index + 1)..];
            switch (words[index])
            {
                case "border":
                    settings = settings with { Border = Numbers(rest, 4) };
                    index += 4;
                    break;
                case "pivot":
                    settings = settings with { Pivot = Numbers(rest, 2) };
                    index += 2;
                    break;
                case "size":
                    settings = settings with { Size = Numbers(rest, 2) };
                    index += 2;
                    break;
                case "crop":
                    settings = settings with { Crop = Numbers(rest, 4) };
                    index += 4;
                    break;
                case "scale":
                    settings = settings with { Scale = Numbers(rest, 1)[0] };
                    index++;
                    break;
                case "from":
                    settings = settings with { From = rest.Length > 0 ? rest[0] : throw new FormatException("'from' names no file") };
                    index++;
                    break;
                case "group":
                    settings = settings with { Group = rest.Length > 0 ? rest[0] : throw new FormatException("'group' has no name") };
                    index++;
                    break;
                case "atlas":
                    settings = settings with { Atlas = rest.Length > 0 ? rest[0] : throw new FormatException("'atlas' has no name") };
                    index++;
                    break;
                case "alone":
                    settings = settings with { Alone = true };
                    break;
                case "once":
                    settings = settings with { Once = true, Alone = true };
                    break;
                case "source":
                    settings = settings with { IsSource = true };
                    break;
                default:
                    throw new FormatException($"there is no setting '{words[index]}'");
            }
        }
        return settings;
    }

    private static float[] Numbers(ReadOnlySpan<string> words, int count)
    {
        if (words.Length < count)
            throw new FormatException($"{count} numbers are needed");
        var numbers = new float[count];
        for (var index = 0; index < count; index++)
            numbers[index] = float.Parse(words[index], NumberStyles.Float, CultureInfo.InvariantCulture);
        return numbers;
    }
}
