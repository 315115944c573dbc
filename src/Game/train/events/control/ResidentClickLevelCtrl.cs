namespace Plume;

/// <summary>Owns the places where people ask for help.</summary>
public class ResidentClickLevelCtrl(EventCtrl owner) : SpotCtrl<TrainClickLevelEvent>(owner)
{
    private readonly List<ClickData> _clicks = [];

    public override string GoName => "Resident";

    public void AddResidentData(ClickData data) => _clicks.Add(data);

    public void ClearResidentData() => _clicks.Clear();

    public void LoadAllResident()
    {
        ClearResidentSkin();
        foreach (var data in _clicks)
            foreach (var (key, value) in data.click)
                Make(data.areaId, key, value);
    }

    public void ClearResidentSkin() => ClearSpots();

    public void DeleteClickEventByIndex(int index)
    {
        if (Spots.Find(spot => spot.Index == index) is not { } gone)
            return;
        Spots.Remove(gone);
        End(gone);
    }

    public void CloseEventIndexUI(string key) => Spots.Find(spot => spot.Key == key)?.UI?.SetActive(false);

    public override void OnUpdate()
    {
        if (!Journey.IsInTrainMap)
            return;
        foreach (var spot in Spots)
            if (spot is { ObjState: ObjState.UnLoad, IsInCamera: true })
                Journey.StreamCtrl.Push(spot);
    }

    public override void Dispose() => ClearResidentData();

    private void Make(int areaId, string key, string value)
    {
        try
        {
            var parts = key.Split(':');
            var (listId, index, id) = (int.Parse(parts[0]), int.Parse(parts[1]), int.Parse(value));
            var place = PlaceOf(listId, "ListFactory", "clickEventList", index);
            var spot = Produce(id);
            spot.Key = key;
            spot.SetInfo(id, index, areaId, Go);
            Spots.Add(spot);
            Put(spot, $"{key}:{value}", place);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"ClickLevelCtrl==>id:{value},索引:{key},或者ListFactory  clickEventList :描述的xml配置未能成功加载，请检查配置\n{failure.StackTrace}");
        }
    }
}
