using Engine;
using Engine.Desktop;
using Fights;
using Lanternline;

namespace Bench;

/// <summary>Plays an evening in a window, twice in one process. Prints the longest frames, and their causes.</summary>
public static class EveningRun
{
    public const string Name = "evening-run";

    private const int MaxReported = 40;
    private const double LongestFight = 100;

    private static readonly List<(int Evening, FrameKind Kind, string Place, int Index, FrameCost Cost)> Frames = [];
    private static GameWindow _window = null!;
    private static int _evening;

    /// <summary>Whether the arguments ask for this run: its name, and perhaps the file for the list of used methods.</summary>
    public static bool Handle(string[] args)
    {
        if (args is not [Name, .. var profile])
            return false;
        Play(profile.FirstOrDefault());
        return true;
    }

    private static void Play(string? profile)
    {
        using var code = profile is null ? null : new EveningCode();
        Log.Written += static (text, stack, type) => Console.Error.WriteLine(type == LogType.Exception ? stack : text);
        var program = new GameProgram(null);
        _window = new(new("Lanternline", Screen.DesignWidth, Screen.DesignHeight));
        program.Start();
        // The content is installed meanwhile.
        Spend(FrameKind.Way, "to the first title", 12);
        Frames.Clear();
        // Pictures and shaders still reach the driver. Without a graphics card, room to draw in would take 20 ms.
        SilentDriver.Replace(static call => call is "DrawElements" or "DrawArrays" or "Clear" or "BlitFramebuffer" or "RenderbufferStorage" or "RenderbufferStorageMultisample");
        SilentDriver.SkipEmptyTextures();
        for (_evening = 1; _evening <= 2; _evening++)
            PlayEvening();
        code?.Write(profile!);
        Tell();
    }

    private static void PlayEvening()
    {
        Spend(FrameKind.Place, "title", 5);
        // These frames pass as fast as they can, but a player looks at the title for a while.
        Thread.Sleep(4000);
        Run("PlayerData.Enter('Ash', 'x') PlayerData.SetGuide(1) PlayerData.ServerData.won = { ['20100001'] = 'won' }");
        Go("Travel('Main', 'Viaduct', 'Saltlamp')", "to the platform");
        Spend(FrameKind.Place, "platform", 10);
        foreach (var panel in new[] { "Bag", "Crew", "Shop", "Notices" })
        {
            Spend(FrameKind.Panel, panel, 1.5, ClickOn("Btn_" + panel));
            Spend(FrameKind.Panel, panel + " closes", 1.5, ClickOn("Btn_Back") ?? ClickOn("Btn_Close"));
        }
        foreach (var level in new[] { 20100002, 20100004, 20100006 })
        {
            Go($"Battles.Start({level})", $"to fight {level}");
            Fight($"fight {level}");
            Go("Travel('Main', Battles.level, 'Saltlamp')", $"back from fight {level}");
        }
        Go("Home.Enter()", "into the coaches");
        Spend(FrameKind.Place, "coaches", 15);
        Go("Home.Leave()", "out of the coaches");
        Go("Journey.Start()", "onto the line");
        Spend(FrameKind.Place, "line", 20);
        Go("Manager('TrainManager'):TravelOver() PlayerData.ServerData.trip = nil Arena.Enter()", "into the wood");
        Spend(FrameKind.Place, "wood", 40, () => Run("CS.EndlessManager.Inst.randomSkill.skills[0].btn:Click()"));
        Go("Arena.Leave()", "out of the wood");
        Go("Travel('Login', 'Saltlamp', 'Viaduct', PlayerData.ClearLua)", "to the title");
    }

    private static void Run(string script) => CBus.Instance.luaEnv!.Run(script);

    private static void Go(string script, string way) => Spend(FrameKind.Way, way, 5, () => Run(script));

    private static Action? ClickOn(string name) => World.FindAll<Button>().FirstOrDefault(button => button.Owner.Name == name && button.Owner.Active) is { } found ? found.Click : null;

    /// <param name="begin">What the player does in the first frame.</param>
    private static void Spend(FrameKind kind, string place, double seconds, Action? begin = null)
    {
        Show(kind, place, 0, begin);
        for (var frame = 1; frame < seconds * 60; frame++)
            Show(kind, place, frame);
    }

    private static void Fight(string place)
    {
        for (var frame = 0; frame < LongestFight * 60 && Partner.ManagerOrNone<BattleControlManager>() is not null; frame++)
        {
            PlainHand.Act(frame);
            Show(FrameKind.Place, place, frame);
        }
    }

    private static void Show(FrameKind kind, string place, int index, Action? begin = null) => Frames.Add((_evening, kind, place, index, FrameCost.Of(() =>
    {
        begin?.Invoke();
        _window.Frame(Clock.Step, takesInput: false);
    })));

    private static void Tell()
    {
        Console.WriteLine($"# {"evening, place, frame",-40} {"ms",6} {"compiling",10} {"collecting",10} {"MB made",8}");
        foreach (var (evening, _, place, index, cost) in Frames.OrderByDescending(static frame => frame.Cost.Time).Take(MaxReported))
            Console.WriteLine(FormattableString.Invariant($"# {$"{evening}, {place}, {index}",-40} {cost.Time,6:0.0} {cost.Compiling,10:0.0} {cost.Collecting,10:0.0} {cost.Made,8:0.0}"));
        foreach (var group in Frames.GroupBy(static frame => $"{frame.Kind}{frame.Evening}"))
            Console.WriteLine(FormattableString.Invariant($"{group.Key}={group.Max(static frame => frame.Cost.Time)}"));
        Console.WriteLine(FormattableString.Invariant($"memory={OwnMemory() / 1024}"));
    }

    /// <summary>Kilobytes that the process has for itself; files in memory don't count.</summary>
    private static int OwnMemory() => int.Parse(File.ReadLines("/proc/self/status").First(static line => line.StartsWith("RssAnon")).AsSpan(8, 12).Trim(" \tkB"));
}
