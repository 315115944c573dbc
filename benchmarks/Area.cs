using Engine;

namespace Bench;

/// <summary>The figures of one area of the program; every subclass in this project is run.</summary>
public abstract class Area
{
    /// <summary>Takes results, so that the JIT compiler doesn't remove the work that is measured.</summary>
    protected static long Sink { get; set; }

    /// <summary>An empty folder, also for what the game writes.</summary>
    protected static string Folder => Folders.Persistent;

    /// <summary>Measures in a program that has just begun, and leaves nothing of it behind.</summary>
    public void Run()
    {
        Folders.Persistent = Directory.CreateTempSubdirectory("bench").FullName;
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
        Reset();
        try
        {
            Measure();
        }
        finally
        {
            Reset();
            Directory.Delete(Folder, recursive: true);
        }
    }

    protected static void Reset()
    {
        if (CBus.Exists)
            CBus.Instance.Destroy();
        GameSetting.Reset();
        GameLoop.Reset();
    }

    protected abstract void Measure();

    /// <summary>Prints a figure that must not be above its goal.</summary>
    protected static void AtMost(string name, double value, string unit, double goal) => Print(name, value, unit, goal, value <= goal);

    /// <summary>Prints a figure that must not be below its goal.</summary>
    protected static void AtLeast(string name, double value, string unit, double goal) => Print(name, value, unit, goal, value >= goal);

    /// <summary>The best of several runs of an action in nanoseconds for each of its repetitions.</summary>
    protected static double Nanoseconds(int repetitions, Action<int> action, int runs = 7)
    {
        var best = double.MaxValue;
        for (var run = 0; run < runs; run++)
        {
            var start = System.Diagnostics.Stopwatch.GetTimestamp();
            action(repetitions);
            best = Math.Min(best, System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalNanoseconds / repetitions);
        }
        return best;
    }

    /// <summary>The median of a figure, since a machine's speed varies.</summary>
    protected static double Middle(Dictionary<string, double>[] runs, string name) => runs.Select(run => run[name]).Order().ElementAt(runs.Length / 2);

    /// <summary>The bytes that an action allocates on this thread.</summary>
    protected static long Allocated(Action action)
    {
        action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private static void Print(string name, double value, string unit, double goal, bool good) =>
        Console.WriteLine(FormattableString.Invariant($"{name} {value:0.###} {unit} goal {goal:0.###} {(good ? "ok" : "short")}"));
}
