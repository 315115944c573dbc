namespace Lanternline;

/// <summary>What the window runs: the game, or one of the small stages.</summary>
public interface IProgram
{
    /// <summary>Sets the first scene up; called once, with the window open.</summary>
    void Start();

    /// <summary>Obeys a developer command of a rehearsal.</summary>
    /// <returns>What went wrong, if anything.</returns>
    string? Run(string command);

    /// <summary>Whether the run has ended in an error that a player would see.</summary>
    bool HasFailed { get; }
}
