/// <summary>The rooms inside the coaches.</summary>
public class HomeManager : ManagerBase
{
    /// <summary>The size of a floor cell.</summary>
    public float CellX, CellZ;

    /// <summary>The local height of a standing character.</summary>
    public float characterDefaultHeight;

    /// <summary>The parent of all rooms and characters.</summary>
    public SceneObject? homeTran;
}
