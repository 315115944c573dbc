/// <summary>The works in which coaches are built: the train stands there, and single coaches can be looked at.</summary>
public class HomeCoachFactoryManager : ManagerBase
{
    private const string Holder = "FactoryTrain";

    private HomeTrainManager? _homeTrainManager;
    private TrainCameraManager? _trainCameraManager;
    private MainManager? _mainManager;
    private HomeCoachSkinFactory? _homeCoachSkinFactory;
    private Dictionary<int, HomeCoachSkin> _tempCoachSkin = [];
    private string _sceneName = "";
    private Tween? _moveTween;

    public override void InitParams()
    {
        base.InitParams();
        _homeTrainManager = Partner.Manager<HomeTrainManager>();
        _trainCameraManager = Partner.Manager<TrainCameraManager>();
        _mainManager = Partner.Manager<MainManager>();
        _homeCoachSkinFactory = Partner.Factory<HomeCoachSkinFactory>();
        _tempCoachSkin = [];
    }

    public override void Clear()
    {
        ForgetPreviews();
        _sceneName = "";
        _homeTrainManager = null;
        _trainCameraManager = null;
        _mainManager = null;
        _homeCoachSkinFactory = null;
        base.Clear();
    }

    /// <summary>Opens the works, unless they are open.</summary>
    public void Create(string sceneName, Action? callBack)
    {
        if (_sceneName != "")
            return;
        _sceneName = sceneName;
        _mainManager!.SetTrainMode(false, sceneName, 0, () =>
        {
            callBack?.Invoke();
            SetTrain();
        });
    }

    public void SetTrain()
    {
        _homeTrainManager!.SetTrainParent(World.Find(Holder));
        _trainCameraManager!.OpenCamera(enCameraType.CoachFactory);
    }

    public string GetCurSceneName() => _mainManager?.curSceneName ?? "";

    public void MoveTrain(float startX, float endX, float time)
    {
        if (World.Find(Holder) is not { } holder)
            return;
        holder.LocalPosition = holder.LocalPosition with { x = startX };
        _moveTween?.Kill();
        _moveTween = time > 0 ? Tweens.MoveLocalX(holder, endX, time) : null;
    }

    /// <summary>Shows a coach before the camera.</summary>
    public HomeCoachSkin GenerateTempSkin(int skinId)
    {
        if (!_tempCoachSkin.TryGetValue(skinId, out var coach))
        {
            _tempCoachSkin[skinId] = coach = (HomeCoachSkin)_homeCoachSkinFactory!.Produce(skinId)!;
            coach.InitView(false);
            coach.SetRightDir();
            coach.SetParent(null);
            coach.ShowOutSideLight(false);
        }
        coach.SetPosition(new(_trainCameraManager?.GetCameraObj(enCameraType.CoachFactory)?.Position.x ?? 0, 0, 0));
        coach.SetActive(true);
        return coach;
    }

    public void RemoveTempSkin(int skinId) => _tempCoachSkin.Get(skinId)?.SetActive(false);

    public void Recycle()
    {
        ForgetPreviews();
        _moveTween?.Kill();
        _homeTrainManager?.ResetParent();
        _trainCameraManager?.RemoveCamera(enCameraType.CoachFactory);
        _sceneName = "";
    }

    private void ForgetPreviews()
    {
        foreach (var coach in _tempCoachSkin.Values)
            coach.Recycle();
        _tempCoachSkin.Clear();
    }
}
