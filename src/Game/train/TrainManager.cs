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

    public void InitBasicEnv(int[] skinIds, ScriptTable? strike, ScriptTable path, int pathIndex, float remainingDistance) =>
        Journey.InitBasicEnv(skinIds, strike, path, pathIndex, remainingDistance);

    public void InitBasicDisplayTrainEnv(
        int[] skinIds, bool isSameDirection, float currentSpeed, float targetSpeed, float acceleration, float deceleration,
        float triggerPos, int bornPathIndex, float bornPos, string text) =>
        Journey.InitBasicDisplayTrainEnv(skinIds, isSameDirection, currentSpeed, targetSpeed, acceleration, deceleration, triggerPos, bornPathIndex, bornPos, text);

    public void InitBasicTrailerTrain(int[] skinIds, float currentSpeed, float targetSpeed, float acceleration, float deceleration, float extraDistance) =>
        Journey.InitBasicTrailerTrain(skinIds, currentSpeed, targetSpeed, acceleration, deceleration, extraDistance);

    public void SetPolluteData(ScriptTable table) => Journey.SetPolluteData(table);

    public void SetDungeonData(ScriptTable table) => Journey.SetDungeonData(table);

    public void SetResidentData(ScriptTable table) => Journey.SetResidentData(table);

    public void SetData(Dictionary<string, object> data) => Journey.SetData(data);

    public void SetTrainMapDayTime(float curTime, float dayDuration) => Journey.SetTrainMapDayTime(curTime, dayDuration);

    public void GetNextInfo(SplineFollower controller) => Journey.GetNextInfo(controller);

    public void ChangeState(TrainState state, ScriptFunction? callback = null) => Journey.ChangeState(state, callback);

    public void ChangeBasicState(TrainState state, int pathIndex, float remainingDistance, float currentSpeed, float targetSpeed) =>
        Journey.ChangeBasicState(state, pathIndex, remainingDistance, currentSpeed, targetSpeed);

    public void ChangeDisplayState(DisplayTrainState state) => Journey.ChangeDisplayState(state);

    public void TrailerStart() => Journey.TrailerStart(TrailerTrainState.AddSpeed);

    public void ChangeStrikeState(StrikeState state) => Journey.ChangeStrikeState(state);

    public void Drive(float targetSpeed) => Journey.Drive(targetSpeed);

    public void Rush(float currentSpeed, float targetSpeed, float rushTime, bool isRushView, float fieldView) =>
        Journey.Rush(currentSpeed, targetSpeed, rushTime, isRushView, fieldView);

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
