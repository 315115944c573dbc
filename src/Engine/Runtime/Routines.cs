using System.Collections;

namespace Engine;

/// <summary>All running routines, resumed in the order in which they were started.</summary>
internal static class Routines
{
    private static readonly List<Routine> Running = [];
    private static int _walking;

    public static IEnumerable<Routine> All => Running;

    public static Routine? Start(Component host, IEnumerator steps)
    {
        if (!Alive(host) || !host.IsActiveAndEnabled)
        {
            Log.Warning($"A routine can't start on '{host.Owner?.Name}', which is not active.");
            return null;
        }
        var routine = new Routine(host, steps);
        routine.Advance();
        if (!routine.IsDone)
            Running.Add(routine);
        return routine;
    }

    public static void StopAll(Component host)
    {
        for (var index = 0; index < Running.Count; index++)
            if (Running[index].Host == host)
                Running[index].Stop();
    }

    public static void Resume() => Resume(atEnd: false);

    public static void ResumeAtEnd() => Resume(atEnd: true);

    public static void Reset()
    {
        foreach (var routine in Running.ToArray())
            routine.Stop();
        Running.Clear();
    }

    private static void Resume(bool atEnd)
    {
        _walking++;
        // Routines that are started during the loop have already run their first step, and wait for the next frame.
        var count = Running.Count;
        for (var index = 0; index < count && index < Running.Count; index++)
        {
            var routine = Running[index];
            if (!routine.IsDone && routine.WantsFrameEnd == atEnd && routine.IsReady())
                routine.Advance();
        }
        if (--_walking == 0)
            Running.RemoveAll(static routine => routine.IsDone);
    }
}
