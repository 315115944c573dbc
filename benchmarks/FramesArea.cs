namespace Bench;

/// <summary>How long single frames hold the picture in the course of an evening, the first time and the second.</summary>
public sealed class FramesArea : Area
{
    private static readonly (FrameKind Kind, double First, double Second)[] Goals = [(FrameKind.Place, 16, 8), (FrameKind.Panel, 16, 8), (FrameKind.Way, 60, 33)];

    public override void Measure()
    {
        using var home = new PlayersHome();
        var figures = home.Play(EveningRun.Name);
        foreach (var (kind, first, second) in Goals)
        {
            AtMost($"frames.worst_of_{kind.ToString().ToLowerInvariant()}", figures[$"{kind}1"], "ms", first);
            AtMost($"frames.worst_of_{kind.ToString().ToLowerInvariant()}_again", figures[$"{kind}2"], "ms", second);
        }
        AtMost("frames.memory_after_two_evenings", figures["memory"], "MB", 578);
    }
}
