using System.Runtime;

namespace Lanternline;

/// <summary>Notes which methods a start needs, so that the next one has them compiled beside its other work.</summary>
internal static class StartNotes
{
    private const string Name = "start-notes";

    /// <summary>How long methods are noted: later ones depend on what the player does.</summary>
    private static readonly TimeSpan Length = TimeSpan.FromSeconds(20);

    private static int isOver;

    private static string Notes => Path.Combine(Folders.Persistent, Name);

    /// <summary>Holds a checksum of the notes: the runtime doesn't check them, and damaged ones would crash the game.</summary>
    private static string Seal => Notes + ".seal";

    public static void Begin()
    {
        try
        {
            Directory.CreateDirectory(Folders.Persistent);
            if (!File.Exists(Seal) || File.ReadAllText(Seal) != Sum())
                File.Delete(Notes);
            // Deleted until the notes are complete: after a failed start the next one begins without notes.
            File.Delete(Seal);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return;
        }
        ProfileOptimization.SetProfileRoot(Folders.Persistent);
        ProfileOptimization.StartProfile(Name);
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => End();
        Task.Delay(Length).ContinueWith(static _ => End(), TaskScheduler.Default);
    }

    private static void End()
    {
        if (Interlocked.Exchange(ref isOver, 1) != 0)
            return;
        ProfileOptimization.StartProfile(null);
        try
        {
            File.WriteAllText(Seal, Sum());
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Without the checksum the next start ignores the notes.
        }
    }

    private static string Sum()
    {
        var sum = 17UL;
        foreach (var part in File.ReadAllBytes(Notes))
            sum = sum * 31 + part;
        return sum.ToString("x");
    }
}
