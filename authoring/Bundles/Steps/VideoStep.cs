using System.Globalization;
using Authoring.Build;
using Authoring.Pictures;
using Engine;
using SkiaSharp;

namespace Authoring.Steps;

/// <summary>
/// Renders videos from drawings. A file in "video" says "rate" (frames per second), "size", perhaps "sound", and then what is shown:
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
            if (!faults.Try(file.Name, () => film = Film.Read(file)))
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

    // Drawing is the most work, so frames with a similar zoom share one picture of everything that they show.
    private static byte[][] Draw(Film film, Dictionary<string, SourceFile?> drawings)
    {
        var views = film.Views.ToArray();
        var frames = new byte[views.Length][];
        foreach (var alike in Enumerable.Range(0, views.Length).GroupBy(index => (views[index].Drawing, Distance: MathF.Floor(MathF.Log2(views[index].Seen.Width)))))
        {
            var scale = film.Width / alike.Min(index => views[index].Seen.Width);
            using var drawing = Drawing.Read(drawings[alike.Key.Drawing]!.Bytes, alike.Key.Drawing);
            var area = alike.Select(index => SKRectI.Ceiling(SKMatrix.CreateScale(scale, scale).MapRect(views[index].Seen), outwards: true)).Aggregate(SKRectI.Union);
            area.Intersect(drawing.AreaAt(scale));
            var pixels = drawing.Draw(scale, area);
            using var part = SKImage.FromPixelCopy(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels.Bytes);
            Parallel.ForEach(alike, index => frames[index] = Draw(film, part, area.Location, scale, views[index].Seen));
        }
        return frames;
    }

    private static byte[] Draw(Film film, SKImage part, SKPointI start, float scale, SKRect view)
    {
        using var surface = SKSurface.Create(new SKImageInfo(film.Width, film.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        canvas.Scale(film.Width / view.Width / scale);
        canvas.Translate(start.X - view.Left * scale, start.Y - view.Top * scale);
        // Pixels begin with the lowest row.
        canvas.Scale(1, -1, 0, part.Height / 2f);
        canvas.DrawImage(part, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var picture = surface.Snapshot();
        using var packed = picture.Encode(SKEncodedImageFormat.Webp, Quality);
        return packed.ToArray();
    }

    private sealed record Shot(int Line, string Drawing, float Seconds, (float X, float Y, float Width) From, (float X, float Y, float Width) To)
    {
        /// <summary>The view after a fraction of the time; the movement is eased at both ends.</summary>
        public (float X, float Y, float Width) At(float share)
        {
            var progress = share * share * (3 - 2 * share);
            return (From.X + (To.X - From.X) * progress, From.Y + (To.Y - From.Y) * progress, From.Width + (To.Width - From.Width) * progress);
        }
    }

    private sealed record Film(int Width, int Height, float Rate, string Sound, List<Shot> Shots)
    {
        /// <summary>Which part of which drawing each frame shows.</summary>
        public IEnumerable<(string Drawing, SKRect Seen)> Views =>
            from shot in Shots
            let count = Math.Max(1, (int)MathF.Round(shot.Seconds * Rate))
            from index in Enumerable.Range(0, count)
            let view = shot.At(count == 1 ? 0 : (float)index / (count - 1))
            select (shot.Drawing, SKRect.Create(view.X, view.Y, view.Width, view.Width * Height / Width));

        public static Film Read(SourceFile file)
        {
            var film = new Film(960, 540, 15, "", []);
            foreach (var (number, words) in file.Lines)
                film = words switch
                {
                    ["rate", var rate] when Numbers(rate) is [> 0 and <= 60 and var value] => film with { Rate = value },
                    ["size", var width, var height] when Numbers(width, height) is [>= 16 and <= 1920 and var w, >= 16 and <= 1920 and var h] => film with { Width = (int)w, Height = (int)h },
                    ["sound", var sound] => film with { Sound = sound },
                    ["show", var drawing, .. var rest] when Numbers(rest.Where(word => word != "to").ToArray()) is [> 0 and var seconds, var x, var y, > 0 and var size, .. var to] && (to.Length == 0 || to is [_, _, > 0]) =>
                        film.Add(new(number, drawing, seconds, (x, y, size), to is [var endX, var endY, var endSize] ? (endX, endY, endSize) : (x, y, size))),
                    _ => throw new InvalidDataException($"line {number} is not understood"),
                };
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
