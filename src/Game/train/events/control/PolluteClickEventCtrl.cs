namespace Plume;

/// <summary>Owns the hush pools.</summary>
public class PolluteClickEventCtrl(EventCtrl owner) : SpotCtrl<TrainPolluteClickLevelEvent>(owner)
{
    private readonly List<ClickData> _clicks = [];

    public override string GoName => "Pollute";

    public void AddPolluteData(ClickData data) => _clicks.Add(data);

    public void ClearPolluteData() => _clicks.Clear();

    public void LoadAllPollute()
    {
        ClearPolluteSkin();
        foreach (var data in _clicks)
            foreach (var (key, value) in data.click)
                Make(data.areaId, key, value);
    }

    public void ClearPolluteSkin() => ClearSpots();

    public override void OnUpdate() => TurnLabels();

    public override void Dispose() => ClearPolluteData();

    private void Make(int areaId, string key, string value)
    {
        var path = "";
        try
        {
            var (index, id) = (int.Parse(key), int.Parse(value));
            var place = PlaceOf(areaId, "AreaFactory", "ClickEventPosList", index);
            var spot = Produce(id);
            spot.SetInfo(id, index, 0, null);
            spot.SetAreaId(areaId);
            Spots.Add(spot);
            spot.LoadRes();
            path = spot.ModelPath;
            Put(spot, $"{index}:{id}:{areaId}", place);
            spot.UI?.SetActive(spot.ca.isShowUI);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"PolluteClickEventCtrl::AfkEventFactory::{value}描述的资源{path}未能成功加载，请检查资源{failure.Message}");
            Log.Error(failure.StackTrace ?? "");
        }
    }
}
