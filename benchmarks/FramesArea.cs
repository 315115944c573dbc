namespace Bench;

/// <summary>The longest frames during an evening of play, the first time and the second.</summary>
public sealed class FramesArea : Area
{
    private const int Runs = 3;

    private static readonly (FrameKind Kind, double First, double Second)[] Goals = [(FrameKind.Place, 16, 8), (FrameKind.Panel, 16, 8), (FrameKind.Way, 60, 33)];

    protected override void Measure()
    {
        var runs = Enumerable.Range(0, Runs).Select(static _ => Play()).ToArray();
        foreach (var (kind, first, second) in Goals)
        {
            AtMost($"frames.worst_of_{kind.ToString().ToLowerInvariant()}", Middle(runs, $"{kind}1"), "ms", first);
            AtMost($"frames.worst_of_{kind.ToString().ToLowerInvariant()}_again", Middle(runs, $"{kind}2"), "ms", second);
        }
        AtMost("frames.memory_after_two_evenings", Middle(runs, "memory"), "MB", 578);
    }

    // Each begins with a new player.
    private static Dictionary<string, double> Play()
    {
        using var home = new PlayersHome();
        return home.Play(EveningRun.Name);
    }
}
