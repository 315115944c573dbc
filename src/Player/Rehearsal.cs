using Engine.Desktop;

namespace Lanternline;

/// <summary>Runs the program from a script with pointer and keyboard input and screenshots. Each frame simulates 1/60 s, however long it takes.</summary>
/// <param name="folder">The folder for screenshots without a path.</param>
public sealed class Rehearsal(List<RehearsalLine> lines, bool expectsError, string folder)
{
    // Without a graphics card, drawing takes far longer than the game itself, so most frames aren't drawn.
    private const int FramesForOnePicture = 30;

    private readonly Queue<RehearsalLine> _waiting = new(lines);
    private readonly Queue<Key> _pressed = new();
    private readonly List<string> _shots = [];
    private bool _isOver;
    private bool _hasFailed;

    /// <returns>0 if the run went as the file expects.</returns>
    public int Run(GameWindow window, IProgram program)
    {
        for (var frame = 0L; !_isOver && !GameLoop.IsQuitting; frame++)
        {
            while (_pressed.TryDequeue(out var key))
                Input.SetKey(key, false);
            // Half a frame of tolerance: 0.1 s is frame 6, regardless of rounding errors.
            while (!_isOver && _waiting.TryPeek(out var next) && next.Time <= (frame + 0.5) * Clock.Step)
                Obey(_waiting.Dequeue(), program);
            // Waits for background work, so that the run is deterministic.
            Engine.Background.Settle();
            window.Frame(Clock.Step, takesInput: false, isShown: _shots.Count > 0 || frame % FramesForOnePicture == 0);
            foreach (var shot in _shots)
                window.SaveShot(shot);
            _shots.Clear();
            _isOver |= _waiting.Count == 0 && _pressed.Count == 0;
            _hasFailed |= program.HasFailed;
            // After an expected error, the run continues, to take screenshots of the error page and leave it.
            if (_hasFailed && !expectsError)
                break;
        }
        if (_hasFailed == expectsError)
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
                _pressed.Enqueue(key);
                break;
            case "type":
                Input.Type(line.Rest);
                break;
            case "shot":
                _shots.Add(Path.Combine(folder, line.Rest));
                break;
            case "run":
                Guard.Run(() =>
                {
                    if (program.Run(line.Rest) is not { } problem)
                        return;
                    _hasFailed = true;
                    Log.Error($"Rehearsal line {line.Number}: {problem}");
                });
                break;
            case "quit":
                _isOver = true;
                break;
        }
    }

    /// <summary>Converts a position in the design resolution, from the upper left, to pixels of the window from the lower left.</summary>
    internal static (float X, float Y) ToPixels(float x, float y, int width, int height)
    {
        // In a window with another aspect ratio, the design is centred.
        var scale = MathF.Min((float)width / Screen.DesignWidth, (float)height / Screen.DesignHeight);
        return (width / 2f + (x - Screen.DesignWidth / 2f) * scale, height / 2f - (y - Screen.DesignHeight / 2f) * scale);
    }
}
