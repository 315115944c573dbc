using tarn.home;

/// <summary>Puts creatures into furniture, and updates those that can be seen.</summary>
public class HomeCreatureManager : ManagerBase
{
    private static HomeManager Home => Partner.Manager<HomeManager>();

    /// <summary>All furniture with creatures, and the pieces of it that were visible in the last step.</summary>
    private List<HomeFurniture> _creatureFurniture = [], _updatedFurniture = [];

    public void Start() => OEF.Instance.AddUnscalable(this, FixedUpdate);

    public override void Clear()
    {
        ClearInfo();
        base.Clear();
    }

    /// <summary>Adds several; 0 leaves a place free.</summary>
    public void AddFurCreatures(string ufid, int[] creatureIds)
    {
        if (Find(ufid) is not { } furniture)
            return;
        var next = furniture.GetCreatureMaxIndex() + 1;
        for (var index = 0; index < creatureIds.Length; index++)
            if (creatureIds[index] != 0)
                Add(furniture, creatureIds[index], next + index);
    }

    public void AddFurCreature(string ufid, int creatureId) => AddFurCreatureNum(ufid, creatureId, 1);

    public void AddFurIndexCreature(string ufid, int creatureId, int index)
    {
        if (Find(ufid) is { } furniture)
            Add(furniture, creatureId, index);
    }

    public void AddFurCreatureNum(string ufid, int creatureId, int number)
    {
        if (Find(ufid) is not { } furniture)
            return;
        for (var count = 0; count < number; count++)
            Add(furniture, creatureId, furniture.GetCreatureMaxIndex() + 1);
    }

    public void RemoveFurCreatures(string ufid, int[] creatureIds)
    {
        foreach (var id in creatureIds)
            RemoveFurCreatureById(ufid, id);
    }

    public void RemoveFurCreatureNum(string ufid, int creatureId, int number)
    {
        for (var count = 0; count < number; count++)
            RemoveFurCreatureById(ufid, creatureId);
    }

    public void RemoveFurCreatureById(string ufid, int creatureId) => Find(ufid)?.RemoveCreatureById(creatureId);

    public void RemoveFurCreatureByIndex(string ufid, int index) => Find(ufid)?.RemoveCreatureByIndex(index);

    public void RemoveFurAllCreatures(string ufid) => Find(ufid)?.RemoveAllCreatures();

    public void RemoveFurniture(HomeFurniture furniture)
    {
        _creatureFurniture.Remove(furniture);
        _updatedFurniture.Remove(furniture);
    }

    public void ClearInfo()
    {
        _creatureFurniture.Clear();
        _updatedFurniture.Clear();
    }

    public void Update()
    {
        for (var index = 0; index < _updatedFurniture.Count; index++)
            if (IsSeen(_updatedFurniture[index]))
                foreach (var creature in _updatedFurniture[index].viewPart.lstCreatures)
                    creature.Update();
    }

    /// <summary>Whether a camera sees any of a piece.</summary>
    public static bool IsFurInCamera(Camera? cam, HomeFurniture furniture)
    {
        if (!Alive(cam))
            return false;
        var size = furniture.GetSize();
        if (size == Vector3.Zero || !Alive(furniture.view))
            return true;
        var box = new Bounds(furniture.view.Position, size / 2);
        var side = Vector3.Dot(box.Centre - cam.Owner.Position, cam.Owner.Right);
        if (side == 0)
            return true;
        var x = side > 0 ? box.Min.x : box.Max.x;
        if (IsPointInCamera(cam, new(x, box.Min.y, box.Min.z)) || IsPointInCamera(cam, new(x, box.Min.y, box.Max.z))
            || IsPointInCamera(cam, new(x, box.Max.y, box.Min.z)) || IsPointInCamera(cam, box.Max with { x = x }))
            return true;
        return GetPointInCameraSide(cam, box.Max) != GetPointInCameraSide(cam, box.Max with { x = box.Min.x });
    }

    public static bool IsPointInCamera(Camera cam, Vector3 pos) => HomeCamera.Sees(cam, pos);

    /// <summary>1 left of the view, 2 right of its left edge, 0 on it.</summary>
    public static int GetPointInCameraSide(Camera cam, Vector3 pos) => HomeCamera.Viewport(cam, pos).x switch { < 0 => 1, > 0 => 2, _ => 0 };

    private void FixedUpdate()
    {
        _updatedFurniture.Clear();
        for (var index = 0; index < _creatureFurniture.Count; index++)
        {
            var furniture = _creatureFurniture[index];
            var creatures = furniture.viewPart.lstCreatures;
            if (creatures.Count == 0 || !IsSeen(furniture))
                continue;
            for (int place = 0, count = creatures.Count; place < count && place < creatures.Count; place++)
                creatures[place].FixedUpdate();
            _updatedFurniture.Add(furniture);
        }
    }

    private bool IsSeen(HomeFurniture furniture) => furniture.viewPart.IsLoaded && IsFurInCamera(Home.cam?.homeCamera, furniture);

    private HomeFurniture? Find(string ufid) => Home.GetFurnitureByUfid(ufid);

    private void Add(HomeFurniture furniture, int id, int index)
    {
        if (!_creatureFurniture.Contains(furniture))
            _creatureFurniture.Add(furniture);
        furniture.AddCreature(id, index);
    }
}
