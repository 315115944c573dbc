namespace Plume;

// The other trains, and the models of everything on the road.
public partial class InternalTrainManager
{
    /// <summary>Prepares a train that runs beside the player's, in the same direction or towards it.</summary>
    public void InitBasicDisplayTrainEnv(int[] skinIds, bool isSameDirection, float currSpeed, float targetSpeed, float speedAdd, float speedDec, float triggerPos, int bornPathIndex, float bornPos, string text)
    {
        var train = DisplayTrainCtrl;
        (train.IsSameDirection, train.TriggerPos, train.Title) = (isSameDirection, triggerPos, text);
        DisplayPathIndex = bornPathIndex;
        train.LoadTrainsBasic(skinIds, bornPos, bornPathIndex);
        train.StopPathIndex = isSameDirection ? _pathInfos.Count - 1 : 0;
        var stop = GetPathInfo(train.StopPathIndex);
        train.StopPos = stop.isForward == isSameDirection ? stop.length : 0;
        train.CurrSpeed = currSpeed / SpeedRatio;
        train.TargetSpeed = targetSpeed / SpeedRatio;
        (train.SpeedAdd, train.SpeedDec) = (speedAdd / SpeedRatio, speedDec / SpeedRatio);
    }

    /// <summary>Prepares a train that comes from behind; its speeds are in world units.</summary>
    public void InitBasicTrailerTrain(int[] skinIds, float currSpeed, float targetSpeed, float speedAdd, float speedDec, float helpDis)
    {
        var last = InnerTrainCtrl.LastTrain!;
        var place = last.PathIndex;
        var distance = MathF.Abs(InnerTrainCtrl.TargetPosition - last.Position) + helpDis;
        if (distance > last.CurrInfo!.length)
        {
            distance -= last.CurrInfo.length;
            place = Math.Max(place - 1, 0);
        }
        var train = TrailerTrainCtrl;
        train.LoadTrainsBasic(skinIds, distance, place);
        train.Direction = last.Direction;
        train.CurrSpeed = currSpeed;
        train.TargetSpeed = targetSpeed;
        train.SpeedAdd = speedAdd;
        train.SpeedDec = speedDec;
        train.StateCtrl.ChangeState(TrailerTrainState.Waiting, false);
        train.LoadTrainsSkin();
    }

    public void ChangeDisplayState(DisplayTrainState state) => DisplayTrainCtrl.StateCtrl.ChangeState(state, false);

    public void TrailerStart(TrailerTrainState state) => TrailerTrainCtrl.StateCtrl.ChangeState(state, false);

    public void InitTrainSkin() => InnerTrainCtrl.LoadTrainsSkin();

    public void InitDisplayTrainSkin() => DisplayTrainCtrl.LoadTrainsSkin();

    public void ClearTrainSkin() => InnerTrainCtrl?.ClearSkin();

    public void ClearDisplayTrainSkin() => DisplayTrainCtrl.ClearSkin();

    public void InitPolluteSkin() => EventCtrl.PolluteClickEventCtrl.LoadAllPollute();

    public void InitDungeonSkin() => EventCtrl.DungeonClickEventCtrl.LoadAllDungeon();

    public void InitResidentSkin() => EventCtrl.ResidentClickLevelCtrl.LoadAllResident();

    public void ClearPolluteSkin() => EventCtrl.PolluteClickEventCtrl.ClearPolluteSkin();

    public void ClearDungeonSkin() => EventCtrl.DungeonClickEventCtrl.ClearDungeonSkin();

    public void ClearResidentSkin() => EventCtrl.ResidentClickLevelCtrl.ClearResidentSkin();

    public void InitAllSkin()
    {
        if (!IsStarted)
            return;
        InitTrainSkin();
        InitDisplayTrainSkin();
        InitPolluteSkin();
        InitDungeonSkin();
        InitResidentSkin();
        EventCtrl.BoxCtrl.LoadAllBox();
    }

    public void ClearAllSkin()
    {
        if (!IsStarted)
            return;
        ClearTrainSkin();
        ClearDisplayTrainSkin();
        ClearPolluteSkin();
        ClearDungeonSkin();
        ClearResidentSkin();
        EventCtrl.BoxCtrl.ClearAllBoxSkin();
    }

    public void DeleteBoxByIndex(int index) => EventCtrl.DeleteBoxByIndex(index);

    public void MaskAllEvent(bool isMask) => EventCtrl.MaskAllEvent(isMask);

    public void SetPolluteData(ScriptTable t)
    {
        EventCtrl.PolluteClickEventCtrl.ClearPolluteData();
        foreach (var data in t.ToList<ClickData>())
            EventCtrl.PolluteClickEventCtrl.AddPolluteData(data);
        if (IsInTrainMap)
            InitPolluteSkin();
    }

    public void SetResidentData(ScriptTable t)
    {
        EventCtrl.ResidentClickLevelCtrl.ClearResidentData();
        foreach (var data in t.ToList<ClickData>())
            EventCtrl.ResidentClickLevelCtrl.AddResidentData(data);
        if (IsInTrainMap)
            InitResidentSkin();
    }

    public void SetDungeonData(ScriptTable t)
    {
        EventCtrl.DungeonClickEventCtrl.ClearDungeonData();
        foreach (var data in t.ToList<DungeonData>())
            EventCtrl.DungeonClickEventCtrl.AddDungeon(data);
        if (IsInTrainMap)
            InitDungeonSkin();
    }
}
