/// <summary>The stages of a walk.</summary>
public enum enMoveStates
{
    empty = 0,
    find = 1,

    /// <summary>At a waypoint, before the next one.</summary>
    wait = 2,
    move = 3,
    stop = 4,

    /// <summary>There is no path.</summary>
    error = 5,
}
