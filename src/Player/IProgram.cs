namespace Lanternline;

/// <summary>What the window runs: the game, or one of the small stages.</summary>
public interface IProgram
{
    /// <summary>Creates the first scene; called once, after the window was opened.</summary>
    void Start();

    /// <summary>Executes a developer command of a rehearsal.</summary>
    /// <returns>The error message, or none.</returns>
    string? Run(string command);

    /// <summary>Whether the run has ended in an error that a player would see.</summary>
    bool HasFailed { get; }
}
