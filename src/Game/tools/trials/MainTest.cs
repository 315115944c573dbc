/// <summary>A start screen that leads into a battle.</summary>
public class MainTest : Component
{
    private const float SecondsToAppear = 1, SecondsToLoad = 3;

    private bool _isReady;
    private SceneObject _loading = null!;
    private Image _loadingBar = null!;

    /// <summary>Loads the battle, once the button's text has appeared.</summary>
    public void OnClick()
    {
        if (!_isReady)
            return;
        _loading.SetActive(true);
        Tweens.Fill(_loadingBar, 1, SecondsToLoad).SetEase(Ease.InOutSine).OnComplete(LoadingComplete);
    }

    public void InitComplete() => _isReady = true;

    public void LoadingComplete() => World.Load("Battle");

    protected override void OnCreated()
    {
        var start = Owner.Find("StartBtn")!;
        start.Get<Button>()!.Clicked += OnClick;
        var text = start.Find("Text")!.Get<Label>()!;
        text.Color = Color.Clear;
        Tweens.Color(text, Color.White, SecondsToAppear).SetEase(Ease.InElastic).OnComplete(InitComplete);
        _loading = Owner.Find("Loading")!;
        _loading.SetActive(false);
        _loadingBar = _loading.Find("Loading")!.Get<Image>()!;
        _loadingBar.FillAmount = 0;
    }
}
