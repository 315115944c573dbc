using Engine.Desktop;

namespace Lanternline;

/// <summary>Drives a run by a file: pointer, keys and pictures at their times, each frame 1/60 s long whatever the clock says.</summary>
/// <param name="folder">Where pictures go that have no folder of their own.</param>
public sealed class Rehearsal(List<RehearsalLine> lines, bool expectsError, string folder)
{
    // Pictures take a machine without a graphics card far longer than the game itself.
    private const int FramesForOnePicture = 6;

    private readonly Queue<RehearsalLine> waiting = new(lines);
    private readonly Queue<Key> pressed = new();
    private readonly List<string> shots = [];
    private bool isOver;
    private bool hasFailed;

    /// <returns>0 when the run went as the file expects.</returns>
    public int Run(GameWindow window, IProgram program)
    {
        for (var frame = 0L; !isOver && !GameLoop.IsQuitting; frame++)
        {
            while (pressed.TryDequeue(out var key))
                Input.SetKey(key, false);
            // Half a frame of slack: 0.1 s is frame 6, whichever way the number is rounded.
            while (!isOver && waiting.TryPeek(out var next) && next.Time <= (frame + 0.5) * Clock.Step)
                Obey(waiting.Dequeue(), program);
            // What other threads load takes no game time, or each run would go another way.
            Engine.Background.Settle();
            window.Frame(Clock.Step, takesInput: false, isShown: frame % FramesForOnePicture == 0);
            foreach (var shot in shots)
                window.SaveShot(shot);
            shots.Clear();
            isOver |= waiting.Count == 0 && pressed.Count == 0;
            hasFailed |= program.HasFailed;
            // After an expected error the run goes on, to take pictures of the error page and leave it.
            if (hasFailed && !expectsError)
                break;
        }
        if (hasFailed == expectsError)
            return 0;
        Console.Error.WriteLine(expectsError ? "The run should have ended in an error and didn't." : "The run has ended in an error.");
        return 1;
    }

    private void Obey(RehearsalLine line, IProgram program)
    {
        switch (line.Name)
        {
            case "move":
                var place = line.Numbers(2);
                var (x, y) = ToPixels(place[0], place[1], Screen.Width, Screen.Height);
                Input.MovePointer(x, y);
                break;
            case "press" or "release":
                Input.SetButton(0, line.Name == "press");
                break;
            case "key":
                var key = Enum.Parse<Key>(line.Rest, ignoreCase: true);
                Input.SetKey(key, true);
                pressed.Enqueue(key);
                break;
            case "type":
                Input.Type(line.Rest);
                break;
            case "shot":
                shots.Add(Path.Combine(folder, line.Rest));
                break;
            case "run":
                Guard.Run(() =>
                {
                    if (program.Run(line.Rest) is not { } problem)
                        return;
                    hasFailed = true;
                    Log.Error($"Rehearsal line {line.Number}: {problem}");
                });
                break;
            case "quit":
                isOver = true;
                break;
        }
    }

    /// <summary>From the design resolution, counted from the upper left as in its pictures, to the window's pixels from the lower left.</summary>
    internal static (float X, float Y) ToPixels(float x, float y, int width, int height)
    {
        // A window of another shape shows the design in its middle.
        var scale = MathF.Min((float)width / Screen.DesignWidth, (float)height / Screen.DesignHeight);
        return (width / 2f + (x - Screen.DesignWidth / 2f) * scale, height / 2f - (y - Screen.DesignHeight / 2f) * scale);
    }
}
