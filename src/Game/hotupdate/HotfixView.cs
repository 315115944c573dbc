/// <summary>Shows the current step of the update and its progress.</summary>
public partial class HotfixView : Component
{
    private const string DigitFolder = "OriginPack/UI/Loading/UI_jiazai_shuzi/SZ_";

    /// <summary>The smallest change of progress that is shown.</summary>
    private const float Step = 0.01f;

    /// <summary>The train follows the progress bar: this share of it in a second at most.</summary>
    private const float Speed = 1.6f;

    /// <summary>The snow's texture repeats after this distance.</summary>
    private static readonly Vector2 SnowTile = new(960, 720);

    /// <summary>The signal's colours: the lowest percentage, the prefix of the digits, the animation, and the sound's object.</summary>
    private static readonly (int From, string Digits, string Animation, string Sound)[] Colours =
        [(0, "r_", "jiazai1", "Sound_Red"), (75, "y_", "jiazai3", "Sound_Yellow"), (100, "g_", "jiazai5", "Sound_Green")];

    private Label? _stateLabel;
    private Label? _percentLabel;
    private Image? _progressBar;
    private Image[] _digits = [];
    private SceneObject? _background;
    private RectLayout? _train;
    private RectLayout? _snow;
    private Vector2 _percentOrigin;
    private float _lastProgress;
    private float _arrived;
    private int _colour = -1;

    /// <summary>Whether the player has seen the train reach the end of the bar.</summary>
    public bool IsAtEnd => _arrived >= 1;

    /// <param name="progress">From 0 to 1. Changes that are too small to see are skipped.</param>
    public void ShowProgress(float progress)
    {
        progress = Math.Min(1, progress);
        if (progress < 1 && progress > _lastProgress && progress - _lastProgress < Step)
            return;
        _lastProgress = progress;
        _progressBar!.FillAmount = progress;
        _percentLabel!.Text = FormattableString.Invariant($"{MathF.Floor(progress * 1000) / 10}%");
        if (_videoClipList.Count == 0)
            ShowDigits((int)MathF.Floor(progress * 100));
    }

    protected override void OnCreated()
    {
        _stateLabel = Owner.Find("Txt_State")!.Get<Label>();
        _percentLabel = Owner.Find("Txt_Percent")!.Get<Label>();
        _percentOrigin = _percentLabel!.Rect.AnchoredPosition;
        _progressBar = Owner.Find("Img_PB")!.Get<Image>();
        _train = Owner.Find("Img_PB/Train")!.Rect;
        _snow = Owner.Find("Scene/Snow")?.Rect;
        _background = Owner.Find("Skel_BG");
        var counter = Owner.Find("Group_Percent")!;
        _digits = [.. Enumerable.Range(1, 4).Select(place => counter.Find($"Img_P{place}")!.Get<Image>()!)];
        Owner.Find("Txt_Ver")!.Get<Label>()!.Text = GameSetting.Instance.version;
        StartFilms();
        // There is no sound manager yet.
        SoundManager.RestoreVolumes(_background!.GetBelow<AudioSource>()?.Mixer);
        counter.SetActive(_videoClipList.Count == 0);
        _background!.SetActive(_videoClipList.Count == 0);
        ShowProgress(0);
    }

    protected override void OnFrame()
    {
        if (HotfixController.Instance is not { } update)
            return;
        if (_snow is not null)
            _snow.AnchoredPosition = SnowTile * (0.5f - (float)(Clock.RealNow * 0.08 % 1));
        _arrived = Math.Min(_lastProgress, _arrived + Speed * Clock.RealDelta);
        _train!.AnchoredPosition = new(_arrived * _progressBar!.Rect.Width, 0);
        _percentLabel!.Rect.AnchoredPosition = _percentOrigin + _train.AnchoredPosition;
        if (update.hotfixThread.isSwitchThread)
            update.Try(() => ShowDownload(update, update.hotfixThread));
        else
        {
            _stateLabel!.Text = update.GetState();
            if (update.IsShowProgress())
                ShowProgress(update.GetStatePercent());
        }
    }

    // Hundreds, tens, units and the percent sign
    private void ShowDigits(int percent)
    {
        var now = Array.FindLastIndex(Colours, each => percent >= each.From);
        var mark = DigitFolder + Colours[now].Digits;
        _digits[0].Owner.SetActive(percent >= 100);
        _digits[1].Owner.SetActive(percent >= 10);
        string[] signs = [$"{percent / 100}", $"{percent / 10 % 10}", $"{percent % 10}", "%"];
        for (var place = 0; place < _digits.Length; place++)
            _digits[place].Sprite = HotfixController.Instance!.resManager!.GetRes<Sprite>(mark + signs[place]);
        if (now == _colour)
            return;
        _colour = now;
        _background!.Get<SkeletonGraphic>()?.Skeleton?.Play(Colours[now].Animation, loop: true, mix: 0);
        _background!.Find(Colours[now].Sound)?.Get<AudioSource>()?.Play();
    }

    private void ShowDownload(HotfixController update, HotfixThread threads)
    {
        if (!threads.NeedRefresh)
            return;
        if (threads.CalcProgressStatus(out var progress) is { } text)
            _stateLabel!.Text = text;
        ShowProgress(progress);
        // This may end the update, and this view with it.
        threads.UpdateProgressStatus(_stateLabel!.Text, progress);
        threads.DownloadingError(update.DownloadFail);
    }
}
