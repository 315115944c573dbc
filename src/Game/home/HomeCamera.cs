/// <summary>Looks into the rooms of the train.</summary>
public class HomeCamera : Component
{
    /// <summary>Also begins to move on buttons and panels.</summary>
    public bool ignoreUI;

    /// <summary>The player can't move it.</summary>
    public bool isLock;

    public bool _isMoving;
}
