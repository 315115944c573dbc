/// <summary>How far a character is on its way.</summary>
public enum enMoveStates
{
    empty = 0,
    find = 1,

    /// <summary>On a cell, about to take the next.</summary>
    wait = 2,
    move = 3,
    stop = 4,

    /// <summary>There is no way.</summary>
    error = 5,
}
