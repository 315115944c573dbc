using System.Globalization;
using Authoring.Build;
using Authoring.Pictures;
using Engine;
using SkiaSharp;

namespace Authoring.Steps;

/// <summary>
/// Makes films of drawings. A file in "video" says "rate" (pictures a second), "size", perhaps "sound", and then what is shown:
/// "show DRAWING SECONDS X Y WIDTH", and with "to X Y WIDTH" behind it the view moves there.
/// </summary>
public sealed class VideoStep : IBuildStep
{
    private const string Folder = "video";
    private const int Quality = 85;

    public IEnumerable<BuildJob> Plan(ContentFolder content, BundleRule rule, Faults faults)
    {
        foreach (var file in content.In(Folder, ".txt"))
        {
            Film? film = null;
            if (!faults.Try(file.Name, () => film = Film.Read(file.Text)))
                continue;
            var drawings = film!.Shots.Select(shot => shot.Drawing).Distinct().ToDictionary(name => name, name => content.Find($"art/{name}.svg"));
            foreach (var shot in film.Shots.Where(shot => drawings[shot.Drawing] is null))
                faults.Add(file.Name, $"line {shot.Line}: there is no drawing '{shot.Drawing}'");
            if (drawings.ContainsValue(null))
                continue;
            var path = $"{Folder}/{file.PathBelow(Folder)}";
            yield return new(rule.Find(path), [path], [file, .. drawings.Values.OfType<SourceFile>()], "", () =>
                [new(PictureStep.NameOf(path), "video", film.Sound, VideoClip.Pack(film.Width, film.Height, film.Rate, Draw(film, drawings)), [film.Sound])]);
        }
    }

    // Shots that look at a drawing from equally near share its pixels: those are the most work.
    private static List<byte[]> Draw(Film film, Dictionary<string, SourceFile?> drawings)
    {
        var frames = new List<byte[]>[film.Shots.Count];
        foreach (var alike in film.Shots.Select((shot, index) => (Shot: shot, Index: index)).GroupBy(place => (place.Shot.Drawing, Scale: film.Width / Math.Min(place.Shot.From.Width, place.Shot.To.Width))))
        {
            using var whole = Whole(drawings[alike.Key.Drawing]!, alike.Key.Scale);
            foreach (var (shot, index) in alike)
                frames[index] = Draw(film, shot, whole, alike.Key.Scale);
        }
        return [.. frames.SelectMany(shot => shot)];
    }

    private static SKImage Whole(SourceFile file, float scale)
    {
        using var drawing = Drawing.Read(file.Bytes, file.Name);
        var pixels = drawing.Draw(scale);
        return SKImage.FromPixelCopy(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels.Bytes);
    }

    private static List<byte[]> Draw(Film film, Shot shot, SKImage whole, float scale)
    {
        var count = Math.Max(1, (int)MathF.Round(shot.Seconds * film.Rate));
        return [.. Enumerable.Range(0, count).AsParallel().AsOrdered().Select(index => Draw(film, whole, scale, shot.At(count == 1 ? 0 : (float)index / (count - 1))))];
    }

    private static byte[] Draw(Film film, SKImage whole, float scale, (float X, float Y, float Width) view)
    {
        using var surface = SKSurface.Create(new SKImageInfo(film.Width, film.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        canvas.Scale(film.Width / view.Width / scale);
        canvas.Translate(-view.X * scale, -view.Y * scale);
        // Pixels begin with the lowest row.
        canvas.Scale(1, -1, 0, whole.Height / 2f);
        canvas.DrawImage(whole, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var picture = surface.Snapshot();
        using var packed = picture.Encode(SKEncodedImageFormat.Webp, Quality);
        return packed.ToArray();
    }

    private sealed record Shot(int Line, string Drawing, float Seconds, (float X, float Y, float Width) From, (float X, float Y, float Width) To)
    {
        /// <summary>The view after a share of the time; it starts and stops softly.</summary>
        public (float X, float Y, float Width) At(float share)
        {
            var way = share * share * (3 - 2 * share);
            return (From.X + (To.X - From.X) * way, From.Y + (To.Y - From.Y) * way, From.Width + (To.Width - From.Width) * way);
        }
    }

    private sealed record Film(int Width, int Height, float Rate, string Sound, List<Shot> Shots)
    {
        public static Film Read(string text)
        {
            var film = new Film(960, 540, 15, "", []);
            var number = 0;
            foreach (var line in text.Split('\n'))
            {
                number++;
                film = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) switch
                {
                    [] => film,
                    ["rate", var rate] when Numbers(rate) is [> 0 and <= 60 and var value] => film with { Rate = value },
                    ["size", var width, var height] when Numbers(width, height) is [>= 16 and <= 1920 and var w, >= 16 and <= 1920 and var h] => film with { Width = (int)w, Height = (int)h },
                    ["sound", var sound] => film with { Sound = sound },
                    ["show", var drawing, .. var rest] when Numbers(rest.Where(word => word != "to").ToArray()) is [> 0 and var seconds, var x, var y, > 0 and var size, .. var to] && (to.Length == 0 || to is [_, _, > 0]) =>
                        film.Add(new(number, drawing, seconds, (x, y, size), to is [var endX, var endY, var endSize] ? (endX, endY, endSize) : (x, y, size))),
                    _ => throw new InvalidDataException($"line {number} is not understood"),
                };
            }
            return film.Shots.Count > 0 ? film : throw new InvalidDataException("it shows nothing");
        }

        private Film Add(Shot shot)
        {
            Shots.Add(shot);
            return this;
        }

        private static float[] Numbers(params string[] words) =>
            [.. words.Select(word => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : float.NaN)];
    }
}
