namespace Engine;

/// <summary>Runs frames: input, pointer events, fixed steps, frame callbacks, routines and tweens.</summary>
public static class GameLoop
{
    private const double Tolerance = 0.002;
    private const int MaxStepsPerFrame = 5;

    private static double _accumulated;

    /// <summary>Set by <see cref="Quit"/>; the host closes the window when it sees it.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>Raised once when the program is about to end: after all quit callbacks, which may still save something, and before any destroy callback.</summary>
    public static event Action? Quitting;

    /// <summary>Runs everything but drawing for one frame that began <paramref name="elapsed"/> real seconds after the last.</summary>
    public static void Frame(double elapsed)
    {
        Clock.Advance(elapsed);
        Log.Deliver();
        MainThread.Pump();
        Input.BeginFrame();
        RunStarts();
        Guard.Run(PointerEvents.Frame);
        Gyroscope.Turn();
        RunSteps(elapsed);
        RunStarts();
        Callbacks.RunFrames();
        Routines.Resume();
        Tweens.AdvanceFrame();
        Callbacks.RunAfterFrames();
        Routines.ResumeAtEnd();
        Destruction.Flush();
        World.FinishLoads();
        Preferences.Save();
        KeptFile.WriteWaiting();
        AudioOutput.Advance((float)elapsed);
    }

    /// <summary>Simulates an amount of game time in frames of 1/60 s, as fast as possible.</summary>
    public static void RunFor(double seconds)
    {
        for (var frame = (int)Math.Round(seconds * 60); frame > 0; frame--)
        {
            Background.Settle();
            Frame(Clock.Step);
        }
    }

    /// <summary>Asks the program to end after this frame.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>Notifies all components that the program was paused (window minimised) or resumed.</summary>
    public static void Pause(bool paused)
    {
        foreach (var component in World.FindAll<Component>())
            Guard.Run(component.OnPause, paused);
    }

    /// <summary>Notifies all components that the window has lost the focus.</summary>
    public static void LoseFocus()
    {
        foreach (var component in World.FindAll<Component>())
            Guard.Run(component.OnFocusLost);
    }

    /// <summary>Ends everything: quit callbacks, then every scene and object.</summary>
    public static void ShutDown()
    {
        IsQuitting = true;
        foreach (var component in World.FindAll<Component>())
            Guard.Run(component.OnQuit);
        Guard.Run(Quitting);
        // If the display is lost while its window closes, this runs again.
        Quitting = null;
        // Scripts may still have data to write, and need their objects for that.
        KeptFile.WriteWaiting(isLast: true);
        World.DestroyAll();
        Preferences.Save();
        KeptFile.WriteWaiting(isLast: true);
        Log.Deliver();
    }

    /// <summary>Resets the engine, for tests.</summary>
    public static void Reset()
    {
        World.Reset();
        Callbacks.Reset();
        Routines.Reset();
        Tweens.Reset();
        Input.Reset();
        Gyroscope.Reset();
        PointerEvents.Reset();
        Physics.Reset();
        Clock.Reset();
        // Work that ends later would call back in the next run.
        Background.Settle();
        MainThread.Reset();
        Preferences.ReadAgain();
        KeptFile.Reset();
        FolderHold.Reset();
        AudioOutput.Reset();
        Graphics.Reset();
        Bundle.Damaged = null;
        Log.Reset();
        Quitting = null;
        IsQuitting = false;
        _accumulated = 0;
    }

    private static void RunStarts()
    {
        World.NotifyArrivals();
        Callbacks.RunStarts();
    }

    private static void RunSteps(double elapsed)
    {
        // A frame that lasts about a whole number of steps runs exactly that many, so that nothing judders at 60 or 30 frames a second.
        var whole = Math.Max(1, Math.Round(elapsed / Clock.Step)) * Clock.Step;
        if (Math.Abs(elapsed - whole) < Tolerance)
            elapsed = whole;
        _accumulated = Math.Min(_accumulated + elapsed * Clock.Scale, MaxStepsPerFrame * (double)Clock.Step);
        Clock.InFixedStep = true;
        for (; _accumulated > Clock.Step - 1e-6; _accumulated -= Clock.Step)
        {
            Clock.StepCount++;
            RunStarts();
            Callbacks.RunFixedSteps();
            Guard.Run(Physics.Step);
            Tweens.AdvanceStep();
            Input.EndStep();
        }
        Clock.InFixedStep = false;
        // While the game is paused, new colliders are placed at once; placing them all when it resumes would cause a long frame.
        if (Clock.Scale == 0)
            Guard.Run(Physics.Place);
    }
}
