namespace Plume;

/// <summary>The base for third-party video players: a build that includes one derives from this class.</summary>
public abstract class MovieController : Component
{
    public bool Loops { get; set; }

    /// <summary>Raised when a film has ended.</summary>
    public event Action? PlayEnded;

    /// <summary>Loads a film, or unloads the present one if it is null. Returns whether a film is loaded.</summary>
    public abstract bool SetMovie(Asset? movie);

    public abstract void Play();

    public abstract void Pause(bool isPaused);

    public abstract void Stop();

    protected void TellEnd() => PlayEnded?.Invoke();
}
