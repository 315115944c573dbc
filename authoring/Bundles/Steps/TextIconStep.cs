using System.Text;
using Authoring.Build;
using Authoring.Pictures;
using Engine;

namespace Authoring.Steps;

/// <summary>Packs the pictures of "art/text" into a sheet of equal squares, and writes a table with the position of each.</summary>
public sealed class TextIconStep : IBuildStep
{
    private const string Folder = "art/text";
    private const string Sheet = "TextIcon/Icons";
    private const string Table = "TextIcon/Data/Icon_Data";
    private const int Side = 32;

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        var files = content.In(Folder, ".svg").ToArray();
        if (files.Length == 0)
            yield break;
        var columns = (int)Math.Ceiling(Math.Sqrt(files.Length));
        yield return new(rule.Find(Sheet), [Sheet], files, "", () => DrawSheet(files, columns));
        yield return new(rule.Find(Table), [Table], files, "", () => [new(PictureStep.NameOf(Table), "text", "", Encoding.UTF8.GetBytes(WriteTable(files, columns)))]);
    }

    private static IEnumerable<PackedAsset> DrawSheet(SourceFile[] files, int columns)
    {
        for (var density = 1; density <= 2; density++)
        {
            var (side, width) = (Side * density, Side * density * columns);
            var bytes = new byte[width * width * 4];
            for (var index = 0; index < files.Length; index++)
            {
                using var drawing = Drawing.Read(files[index].Bytes, files[index].Name);
                var icon = drawing.Draw(density);
                if (icon.Width != side || icon.Height != side)
                    throw new InvalidDataException($"'{files[index].Name}' is {drawing.Box.Width} × {drawing.Box.Height} and should be {Side} × {Side}");
                for (var row = 0; row < side; row++)
                    icon.Bytes.AsSpan(row * side * 4, side * 4).CopyTo(bytes.AsSpan(((index / columns * side + row) * width + index % columns * side) * 4));
            }
            yield return new(PictureStep.NameOf(Sheet), PictureStep.Kind("sprite", density), $"{density} 0 0 0 0 0.5 0.5", Picture.Pack(width, width, bytes));
        }
    }

    // Each line contains the code for texts, a name, and the lower left corner and size as fractions of the sheet.
    private static string WriteTable(SourceFile[] files, int columns)
    {
        var table = new StringBuilder("code\tname\tx\ty\tsize");
        for (var index = 0; index < files.Length; index++)
        {
            var name = PictureStep.NameOf(files[index].PathBelow(Folder));
            table.Append(FormattableString.Invariant($"\n{{{name}}}\t{name}\t{index % columns / (float)columns}\t{index / columns / (float)columns}\t{1f / columns}"));
        }
        return table.ToString();
    }
}
