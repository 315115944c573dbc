/// <summary>The scene in which coaches are built: shows the train, and previews of single coaches.</summary>
public class HomeCoachFactoryManager : ManagerBase
{
    private static HomeTrainManager HomeTrain => Partner.Manager<HomeTrainManager>();
    private static TrainCameraManager TrainCameras => Partner.Manager<TrainCameraManager>();
    private static MainManager Stage => Partner.Manager<MainManager>();
    private static HomeCoachSkinFactory CoachSkins => Partner.Factory<HomeCoachSkinFactory>();

    private const string Holder = "FactoryTrain";

    private Dictionary<int, HomeCoachSkin> _tempCoachSkin = [];
    private string _sceneName = "";
    private Tween? _moveTween;

    public override void InitParams()
    {
        base.InitParams();
        _tempCoachSkin = [];
    }

    public override void Clear()
    {
        ForgetPreviews();
        _sceneName = "";
        base.Clear();
    }

    /// <summary>Opens the scene, unless it is open.</summary>
    public void Create(string sceneName, Action? callBack)
    {
        if (_sceneName != "")
            return;
        _sceneName = sceneName;
        Stage.SetTrainMode(false, sceneName, 0, () =>
        {
            // The player may have left before the scene was there.
            if (_sceneName != sceneName)
                return;
            callBack?.Invoke();
            SetTrain();
        });
    }

    public void SetTrain()
    {
        HomeTrain.SetTrainParent(World.Find(Holder));
        TrainCameras.OpenCamera(enCameraType.CoachFactory);
    }

    public string GetCurSceneName() => Stage.curSceneName ?? "";

    public void MoveTrain(float startX, float endX, float time)
    {
        if (World.Find(Holder) is not { } holder)
            return;
        holder.LocalPosition = holder.LocalPosition with { x = startX };
        _moveTween?.Kill();
        _moveTween = time > 0 ? Tweens.MoveLocalX(holder, endX, time) : null;
    }

    /// <summary>Shows a coach in front of the camera.</summary>
    public HomeCoachSkin GenerateTempSkin(int skinId)
    {
        if (!_tempCoachSkin.TryGetValue(skinId, out var coach))
        {
            coach = (HomeCoachSkin)CoachSkins.Produce(skinId)!;
            coach.InitView(false);
            coach.SetRightDir();
            coach.SetParent(null);
            coach.ShowOutSideLight(false);
            _tempCoachSkin.Add(skinId, coach);
        }
        coach.SetPosition(new(TrainCameras.GetCameraObj(enCameraType.CoachFactory)?.Position.x ?? 0, 0, 0));
        coach.SetActive(true);
        return coach;
    }

    public void RemoveTempSkin(int skinId) => _tempCoachSkin.Get(skinId)?.SetActive(false);

    public void Recycle()
    {
        ForgetPreviews();
        _moveTween?.Kill();
        HomeTrain.ResetParent();
        TrainCameras.RemoveCamera(enCameraType.CoachFactory);
        _sceneName = "";
    }

    private void ForgetPreviews()
    {
        foreach (var coach in _tempCoachSkin.Values)
            coach.Recycle();
        _tempCoachSkin.Clear();
    }
}
