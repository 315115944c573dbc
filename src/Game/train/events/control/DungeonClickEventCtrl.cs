namespace Plume;

/// <summary>Owns the dungeons.</summary>
public class DungeonClickEventCtrl(EventCtrl owner) : SpotCtrl<TrainDungeonClickLevelEvent>(owner)
{
    private readonly List<DungeonData> _clicks = [];

    public override string GoName => "Dungeon";

    public void AddDungeon(DungeonData data) => _clicks.Add(data);

    public void ClearDungeonData() => _clicks.Clear();

    public void LoadAllDungeon()
    {
        ClearDungeonSkin();
        foreach (var data in _clicks)
            foreach (var (key, value) in data.click)
                Make(data.areaId, key, value);
    }

    public void ClearDungeonSkin() => ClearSpots();

    public override void OnUpdate() => TurnLabels();

    public override void Dispose() => ClearDungeonData();

    private void Make(int areaId, string key, Dictionary<string, int> value)
    {
        try
        {
            var (index, id) = (int.Parse(key), value.GetValueOrDefault("id"));
            var place = PlaceOf(areaId, "AreaFactory", "ClickDungeonEventPosList", index);
            var spot = Produce(id);
            spot.SetInfo(id, index, 0, null);
            spot.SetAreaId(areaId);
            spot.SetNum(value.GetValueOrDefault("num"));
            Spots.Add(spot);
            spot.LoadRes();
            Put(spot, $"{index}:{id}:{areaId}", place);
            spot.UI?.SetActive(spot.ca.isShowUI);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"DungeonClickEventCtrl==>id{value},索引:{key},或者AreaFactory ClickDungeonEventPosList{areaId}描述的xml配置未能成功加载，请检查配置\n{failure.StackTrace}");
        }
    }
}
