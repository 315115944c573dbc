/// <summary>Shows what the update does and how far it is.</summary>
public partial class HotfixView : Component
{
    /// <summary>The bar never jumps: this share of it fills in a second at most.</summary>
    private const float Speed = 1.6f;

    /// <summary>After one tile of it the snow looks as before.</summary>
    private static readonly Vector2 SnowTile = new(480, 360);

    private Label? _txt_state;
    private Label? _txt_precent;
    private Image? _img_pb;
    private RectLayout? _train;
    private RectLayout? _snow;
    private float _lastProgress;

    /// <summary>Whether the player has seen the bar reach its end.</summary>
    public bool IsAtEnd => _lastProgress >= 1;

    public void ShowProgress(float progress)
    {
        _lastProgress = Math.Min(1, progress);
        _img_pb!.FillAmount = _lastProgress;
        _train!.AnchoredPosition = new(_lastProgress * _img_pb.Rect.Width, 0);
        _txt_precent!.Text = $"{MathF.Floor(_lastProgress * 100)}%";
    }

    protected override void OnCreated()
    {
        _txt_state = Owner.Find("Txt_State")!.Get<Label>();
        _txt_precent = Owner.Find("Txt_Percent")!.Get<Label>();
        _img_pb = Owner.Find("Img_PB")!.Get<Image>();
        _train = Owner.Find("Img_PB/Train")!.Rect;
        _snow = Owner.Find("Scene/Snow")?.Rect;
        Owner.Find("Txt_Ver")!.Get<Label>()!.Text = GameSetting.Instance.version;
        ShowProgress(0);
        StartFilms();
    }

    protected override void OnFrame()
    {
        if (HotfixController.Instance is not { } update)
            return;
        if (_snow is not null)
            _snow.AnchoredPosition = SnowTile * -(float)(Clock.RealNow * 0.16 % 1);
        if (update.hotfixThread.isSwitchThread)
            ShowDownload(update, update.hotfixThread);
        else
        {
            _txt_state!.Text = update.GetState();
            if (update.IsShowProgress())
                Approach(update.GetStatePercent());
        }
    }

    private void Approach(float progress) => ShowProgress(Math.Min(progress, _lastProgress + Speed * Clock.RealDelta));

    private void ShowDownload(HotfixController update, HotfixThread threads)
    {
        if (!threads.NeedRefresh)
            return;
        if (threads.CalcProgressStatus(out var progress) is { } text)
            _txt_state!.Text = text;
        Approach(progress);
        // The last step may be the end of this view.
        threads.UpdateProgressStatus(_txt_state!.Text, progress);
        threads.DownloadingError(update.DownloadFail);
    }
}
