using SkiaSharp;

namespace Engine.Desktop.Tests;

/// <summary>One run of the stage "checks" whose picture all tests of a class look at.</summary>
public sealed class BoardRun : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("board").FullName;

    public BoardRun()
    {
        (Code, Output) = PlayerRun.Rehearse(_folder, "checks",
            "at 0.1 move 1560 405   # the field that waits for a press",
            "at 0.1 press",
            "at 0.1 release",
            "at 0.2 type 你好",
            "at 0.2 key Escape",
            "at 0.3 shot board.png");
        Picture = SKBitmap.Decode(Path.Combine(_folder, "board.png"));
    }

    public int Code { get; }

    public string Output { get; }

    public SKBitmap? Picture { get; }

    public void Dispose()
    {
        Picture?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
