using System.Diagnostics;
using System.Globalization;
using Engine;
using Engine.Desktop;
using Lanternline;

namespace Bench;

/// <summary>The game in a process of its own, played to the main screen as a person would. Prints what it took.</summary>
public static class StartRun
{
    public const string Name = "start-run";
    public const string Newcomer = "newcomer";

    private const int Frames = 600;
    private const double LongestWait = 60;

    /// <summary>Whether the arguments ask for this run: its name, when the process was started by the clock of <see cref="Stopwatch"/>, and perhaps "newcomer".</summary>
    public static bool Handle(string[] args)
    {
        if (args is not [Name, var begun, .. var more])
            return false;
        Play(long.Parse(begun), more is [Newcomer]);
        return true;
    }

    /// <param name="isNewcomer">New players are told a story on the main screen: the run ends when it begins, and the story counts as heard.</param>
    private static void Play(long begun, bool isNewcomer)
    {
        Log.Written += (text, stack, type) => Console.Error.WriteLine(type == LogType.Exception ? stack : text);
        var program = new GameProgram(null);
        using var window = new GameWindow(new("Lanternline", Screen.DesignWidth, Screen.DesignHeight));
        program.Start();
        RunUntilUsable(window, "UI/Login/Login", "Btn_Board");
        Print("title", Stopwatch.GetElapsedTime(begun).TotalSeconds);

        Part("UI/Login/Login", "InputField_Name")!.Get<InputField>()!.Text = "Hazel Quay";
        Part("UI/Login/Login", "InputField_Phrase")!.Get<InputField>()!.Text = "lamp";
        Input.SetButton(0, true);
        window.Frame(Clock.Step, takesInput: false);
        Input.SetButton(0, false);
        var boarded = Stopwatch.GetTimestamp();
        if (isNewcomer)
        {
            RunUntil(window, static () => Part("UI/Dialog/Dialog", "Btn_Skip") is not null, "The first story");
            CBus.Instance.luaEnv!.Run("PlayerData.SetGuide(1)");
            // The save is written at the end of the frame.
            RunFrames(window, 1);
            return;
        }
        RunUntilUsable(window, "UI/MainUI/MainUI", "Btn_Journey");
        Print("main", Stopwatch.GetElapsedTime(boarded).TotalSeconds);

        // By then, garbage from the first seconds has been collected.
        RunFrames(window, Frames);
        Print("memory", Resident() / 1048576.0);
        Print("processor", ProcessorTimeOfFrame(window));
    }

    /// <summary>Finds an object anywhere in an open panel.</summary>
    private static SceneObject? Part(string panel, string name) =>
        CBus.Exists && CBus.Instance.GetManager("UIManager", true) is UIManager panels && panels.GetPanel(panel) is { } open && Life.Alive(open) ? Search(open.Owner, name) : null;

    private static SceneObject? Search(SceneObject place, string name) =>
        place.Name == name ? place : place.Children.Select(child => Search(child, name)).FirstOrDefault(found => found is not null);

    /// <summary>Runs and shows frames until a button answers the pointer.</summary>
    private static void RunUntilUsable(GameWindow window, string panel, string button) => RunUntil(window, () =>
    {
        var control = Part(panel, button)?.Get<Control>();
        if (control?.Owner.Get<Graphic>()?.Canvas is { } canvas)
        {
            var place = canvas.ToScreen(control.Owner.Position);
            Input.MovePointer(place.x, place.y);
        }
        return control is { Look: ControlState.Hovered };
    }, button);

    private static void RunUntil(GameWindow window, Func<bool> isDone, string what)
    {
        var last = Stopwatch.GetTimestamp();
        for (var end = Clock.RealNow + LongestWait; !isDone();)
        {
            if (Clock.RealNow > end)
                throw new TimeoutException($"{what} does not come.");
            var now = Stopwatch.GetTimestamp();
            window.Frame(Stopwatch.GetElapsedTime(last, now).TotalSeconds, takesInput: false);
            last = now;
        }
    }

    private static void RunFrames(GameWindow window, int count)
    {
        for (var frame = 0; frame < count; frame++)
            window.Frame(Clock.Step, takesInput: false, isShown: frame % 60 == 0);
    }

    /// <summary>Milliseconds of all threads without the graphics driver.</summary>
    private static double ProcessorTimeOfFrame(GameWindow window)
    {
        SilentDriver.Replace(static _ => true);
        using var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        for (var frame = 0; frame < Frames; frame++)
        {
            window.Frame(Clock.Step, takesInput: false, isShown: false);
            window.Draw();
        }
        process.Refresh();
        return (process.TotalProcessorTime - before).TotalMilliseconds / Frames;
    }

    private static long Resident()
    {
        using var process = Process.GetCurrentProcess();
        return process.WorkingSet64;
    }

    private static void Print(string name, double value) => Console.WriteLine(name + "=" + value.ToString(CultureInfo.InvariantCulture));
}
