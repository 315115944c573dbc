namespace Plume;

// The other trains, and the models of everything on the road.
public partial class InternalTrainManager
{
    /// <summary>Prepares a train that runs beside the player's, in the same direction or towards it.</summary>
    public void InitBasicDisplayTrainEnv(
        int[] skinIds, bool isSameDirection, float currentSpeed, float targetSpeed, float acceleration, float deceleration,
        float triggerPos, int bornPathIndex, float bornPos, string text)
    {
        var train = DisplayTrainCtrl;
        (train.IsSameDirection, train.TriggerPos, train.Title) = (isSameDirection, triggerPos, text);
        DisplayPathIndex = bornPathIndex;
        train.LoadTrainsBasic(skinIds, bornPos, bornPathIndex);
        train.StopPathIndex = isSameDirection ? _pathInfos.Count - 1 : 0;
        var stop = GetPathInfo(train.StopPathIndex);
        train.StopPos = stop.isForward == isSameDirection ? stop.length : 0;
        train.CurrSpeed = currentSpeed / SpeedRatio;
        train.TargetSpeed = targetSpeed / SpeedRatio;
        (train.SpeedAdd, train.SpeedDec) = (acceleration / SpeedRatio, deceleration / SpeedRatio);
    }

    /// <summary>Prepares a train that comes from behind; its speeds are in world units.</summary>
    public void InitBasicTrailerTrain(int[] skinIds, float currentSpeed, float targetSpeed, float acceleration, float deceleration, float extraDistance)
    {
        var last = InnerTrainCtrl.LastTrain!;
        var place = last.PathIndex;
        var distance = MathF.Abs(InnerTrainCtrl.TargetPosition - last.Position) + extraDistance;
        if (distance > last.CurrInfo!.length)
        {
            distance -= last.CurrInfo.length;
            place = Math.Max(place - 1, 0);
        }
        var train = TrailerTrainCtrl;
        train.LoadTrainsBasic(skinIds, distance, place);
        train.Direction = last.Direction;
        train.CurrSpeed = currentSpeed;
        train.TargetSpeed = targetSpeed;
        train.SpeedAdd = acceleration;
        train.SpeedDec = deceleration;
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

    public void SetPolluteData(ScriptTable table)
    {
        EventCtrl.PolluteClickEventCtrl.ClearPolluteData();
        foreach (var data in table.ToList<ClickData>())
            EventCtrl.PolluteClickEventCtrl.AddPolluteData(data);
        if (IsInTrainMap)
            InitPolluteSkin();
    }

    public void SetResidentData(ScriptTable table)
    {
        EventCtrl.ResidentClickLevelCtrl.ClearResidentData();
        foreach (var data in table.ToList<ClickData>())
            EventCtrl.ResidentClickLevelCtrl.AddResidentData(data);
        if (IsInTrainMap)
            InitResidentSkin();
    }

    public void SetDungeonData(ScriptTable table)
    {
        EventCtrl.DungeonClickEventCtrl.ClearDungeonData();
        foreach (var data in table.ToList<DungeonData>())
            EventCtrl.DungeonClickEventCtrl.AddDungeon(data);
        if (IsInTrainMap)
            InitDungeonSkin();
    }
}
