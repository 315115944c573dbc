/// <summary>Who lives and travels in the coaches.</summary>
public class HomeCharacterManager : ManagerBase
{
    public void ClearPerformRoles() { }

    /// <summary>Somebody who plays a part in a staged scene.</summary>
    public HomeCharacter? CreatePerformCharactor(int id) => null;

    public int GetRoleCountByRoomIdx(int roomIdx) => 0;

    public void HideAll() { }

    public void ReShowAll() { }

    public void RecycleAll() { }

    public void ResetAll() { }

    public void StopAll() { }
}
