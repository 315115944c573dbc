namespace Plume;

/// <summary>The base for players of films from elsewhere: a build that brings one derives from this.</summary>
public abstract class MovieController : Component
{
    public bool Loops { get; set; }

    /// <summary>Raised when a film is over.</summary>
    public event Action? PlayEnded;

    /// <summary>Takes the film at a path, or none, and tells whether there is one.</summary>
    public abstract bool SetMovie(Asset? movie);

    public abstract void Play();

    public abstract void Pause(bool isPaused);

    public abstract void Stop();

    protected void TellEnd() => PlayEnded?.Invoke();
}
