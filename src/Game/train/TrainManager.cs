using Plume;

/// <summary>The scripts' interface to the train's journey.</summary>
public partial class TrainManager : ManagerBase
{
    private bool _isInit;

    public InternalTrainManager? InternalTrainManager { get; set; }

    public float RemainDistance => Journey.InnerTrainCtrl.RemainDistance;

    public float CurrSpeed => Journey.InnerTrainCtrl.CurrSpeed;

    public float TargetSpeed => Journey.InnerTrainCtrl.TargetSpeed;

    public TrainState CurrTrainState => Journey.CurrTrainState;

    public StrikeState CurrStrikeState => Journey.CurrStrikeState;

    public bool IsInTrainMap => Journey.IsInTrainMap;

    public bool IsRunning => Journey.IsRunning;

    public InnerTrainCtrl TrainCtrl => Journey.InnerTrainCtrl;

    public DisplayTrainCtrl DisplayTrainCtrl => Journey.DisplayTrainCtrl;

    public FreeCamera? FreeCamera => Journey.FreeCamera;

    /// <summary>Whether a train beside the player's is shown for testing.</summary>
    public bool IsTestDisplay => Preferences.GetText("displayTrain") == "1";

    private InternalTrainManager Journey => InternalTrainManager!;

    public override void Init()
    {
        base.Init();
        var train = new SceneObject("Train");
        DonDestroyRoot.AddChild(train);
        InternalTrainManager = train.Add<InternalTrainManager>();
    }

    public override void Destroy()
    {
        base.Destroy();
        if (Alive(InternalTrainManager))
            InternalTrainManager.Owner.Destroy();
    }

    /// <summary>Prepares the train once, when the player first reaches the title screen.</summary>
    public void StartInit()
    {
        if (_isInit)
            return;
        Journey.StartInit();
        _isInit = true;
    }

    public void InitBasicEnv(int[] skinIds, ScriptTable? strike, ScriptTable path, int pathIndex, float remainDis) =>
        Journey.InitBasicEnv(skinIds, strike, path, pathIndex, remainDis);

    public void InitBasicDisplayTrainEnv(int[] skinIds, bool isSameDirection, float currSpeed, float targetSpeed, float speedAdd, float speedDec, float triggerPos, int bornPathIndex, float bornPos, string text) =>
        Journey.InitBasicDisplayTrainEnv(skinIds, isSameDirection, currSpeed, targetSpeed, speedAdd, speedDec, triggerPos, bornPathIndex, bornPos, text);

    public void InitBasicTrailerTrain(int[] skinIds, float currSpeed, float targetSpeed, float speedAdd, float speedDec, float helpDis) =>
        Journey.InitBasicTrailerTrain(skinIds, currSpeed, targetSpeed, speedAdd, speedDec, helpDis);

    public void SetPolluteData(ScriptTable t) => Journey.SetPolluteData(t);

    public void SetDungeonData(ScriptTable t) => Journey.SetDungeonData(t);

    public void SetResidentData(ScriptTable t) => Journey.SetResidentData(t);

    public void SetData(Dictionary<string, object> param) => Journey.SetData(param);

    public void SetTrainMapDayTime(float curTime, float dayDuration) => Journey.SetTrainMapDayTime(curTime, dayDuration);

    public void GetNextInfo(SplineFollower controller) => Journey.GetNextInfo(controller);

    public void ChangeState(TrainState state, ScriptFunction? cb = null) => Journey.ChangeState(state, cb);

    public void ChangeBasicState(TrainState state, int pathIndex, float remainDis, float currSpeed, float targetSpeed) =>
        Journey.ChangeBasicState(state, pathIndex, remainDis, currSpeed, targetSpeed);

    public void ChangeDisplayState(DisplayTrainState state) => Journey.ChangeDisplayState(state);

    public void TrailerStart() => Journey.TrailerStart(TrailerTrainState.AddSpeed);

    public void ChangeStrikeState(StrikeState state) => Journey.ChangeStrikeState(state);

    public void Drive(float targetSpeed) => Journey.Drive(targetSpeed);

    public void Rush(float currSpeed, float targetSpeed, float rushTime, bool isRushView, float fieldView) =>
        Journey.Rush(currSpeed, targetSpeed, rushTime, isRushView, fieldView);

    public void TravelOver() => Journey.TravelOver();

    public void TravelReset() => Journey.TravelReset();

    public void SetTargetSpeed(float speed) => Journey.SetTargetSpeed(speed);

    public void SetSpeed(float speed) => Journey.SetSpeed(speed);

    public void SetRushSpeed(float speed) => Journey.SetRushSpeed(speed);

    public void SetServerSpeed(float speed) => Journey.SetServerSpeed(speed);

    public void SetAccerlationRatio(float ratio) => Journey.SetAccerlationRatio(ratio);

    public float GetAccerlationRatio() => Journey.GetAccerlationRatio();

    public void UpdateTrainAcceleratedSpeed(bool isRush) => Journey.UpdateTrainAcceleratedSpeed(isRush);
}
