namespace tarn.home;

public partial class RoomVO
{
    private const int MostTries = 100;

    private readonly HashSet<int> _untouchable = [];
    private bool _isUntouchable;

    /// <summary>The tags that behaviours set on the room.</summary>
    public Dictionary<string, int> tagsDic = [];

    private IEnumerable<HomeFurniture> All => floorFurniture.Concat(wallFurniture);

    public HomeFurniture? GetFurniture(string? ufid) => All.FirstOrDefault(furniture => furniture.ufid == ufid);

    public HomeFurniture? FindFurnitureByView(SceneObject view) => All.FirstOrDefault(furniture => furniture.view == view);

    public HomeFurniture? FindFurnitureByType(int typeId) => All.FirstOrDefault(furniture => furniture.ca.type.id == typeId);

    public List<HomeFurniture> GetFurnitureByCaId(int caId) => [.. All.Where(furniture => furniture.ca.id == caId)];

    public HomeFurniture? GetReception() => floorFurniture.Find(furniture => furniture.ca.type.id == HomeFurniture.ReceptionID);

    public HomeFurniture? GetRandomFurniture()
    {
        for (var count = 0; count < MostTries && floorFurniture.Count > 0; count++)
            if (floorFurniture[KX.Basic.Random.Range(0, floorFurniture.Count)] is var furniture && furniture.ca.type.id != HomeFurniture.ReceptionID)
                return furniture;
        return null;
    }

    public void ShowLeftDoor(bool isShown) => ShowDoor(0, isShown);

    public void ShowRightDoor(bool isShown) => ShowDoor(1, isShown);

    /// <summary>Hides all pieces except one and its pile.</summary>
    public void HideAllFurniture(HomeFurniture except)
    {
        // The last focus may have ended without showing them.
        ReShowAllHide();
        foreach (var furniture in All)
        {
            if (furniture == floorFur || furniture == wallFur || furniture.ufid == except.ufid || except.furGroup.Exists(other => other.ufid == furniture.ufid))
                continue;
            if (furniture.container is not { ActiveSelf: true })
                continue;
            furniture.SetActive(false);
            hideFurniture.Add(furniture);
        }
    }

    public void ReShowAllHide()
    {
        hideFurniture.ForEach(furniture => furniture.SetActive(true));
        hideFurniture.Clear();
    }

    public void HideAllTip()
    {
        foreach (var furniture in All)
            if (Alive(furniture.ClickButton))
                furniture.ClickButton.Owner.SetActive(false);
    }

    public void ShowAllTip()
    {
        foreach (var furniture in All)
            if (Alive(furniture.ClickButton))
            {
                furniture.ClickButton.Owner.SetActive(true);
                furniture.ClickButton.SetActive(true);
            }
    }

    public void HideAllFurnitureCollider()
    {
        _isUntouchable = true;
        HideColliders();
    }

    public void HideFurnitureCollider(int typeId)
    {
        _untouchable.Add(typeId);
        HideColliders();
    }

    /// <summary>Whether the pointer should pass through a piece, which may also have been added later.</summary>
    internal bool IsUntouchable(HomeFurniture furniture) => _isUntouchable || _untouchable.Contains(furniture.ca.type.id);

    public void AddTag(string key, int value) => tagsDic[key] = value;

    public int FindTag(string key) => tagsDic.Get(key);

    public void DeleteTag(string key)
    {
        if (tagsDic.ContainsKey(key))
            tagsDic[key] = 0;
    }

    public Dictionary<string, int> GetTags() => tagsDic;

    private void HideColliders()
    {
        foreach (var furniture in All)
            if (IsUntouchable(furniture))
                furniture.HideCollider(false);
    }

    private void ShowDoor(int door, bool isShown)
    {
        // Without doors the list begins with partitions.
        if (ca.doorLeftFurniture.id > 0)
            lstDoorAndBay.Get(door)?.SetActive(isShown);
    }
}
