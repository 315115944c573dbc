using System.Runtime;

namespace Lanternline;

/// <summary>Records which methods are used at start-up, so that the next start can JIT-compile them in the background.</summary>
internal static class StartNotes
{
    private const string Name = "start-notes";

    /// <summary>For how long methods are recorded: later ones depend on what the player does.</summary>
    private static readonly TimeSpan Length = TimeSpan.FromSeconds(20);

    private static int _isOver;

    private static string Notes => Path.Combine(Folders.Persistent, Name);

    /// <summary>Contains a checksum of the profile: the runtime doesn't validate it, and a damaged one would crash the game.</summary>
    private static string Seal => Notes + ".seal";

    public static void Begin()
    {
        try
        {
            Directory.CreateDirectory(Folders.Persistent);
            if (!File.Exists(Seal) || File.ReadAllText(Seal) != Sum())
                File.Delete(Notes);
            // Deleted until the profile is complete: after a crash, the next start ignores it.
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
        if (Interlocked.Exchange(ref _isOver, 1) != 0)
            return;
        ProfileOptimization.StartProfile(null);
        try
        {
            File.WriteAllText(Seal, Sum());
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Without the checksum, the next start ignores the profile.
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
