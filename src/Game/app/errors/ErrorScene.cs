using System.Collections;
using LoomC.Encoders;

/// <summary>The scene after a fatal error: shows its text and the report as a colour code, and offers to send it and to quit.</summary>
public class ErrorScene : SceneBase
{
    private const int CellSize = 4;

    /// <summary>How many cells find room below the page's heading.</summary>
    private const int LargestCode = 120;

    public Button? _quit;
    public Button? _send;
    public Image? _hintImage;
    public Label? _hitText;

    /// <summary>Hides the lower part of the text behind the colour code.</summary>
    public SceneObject? _cover;

    private Label? _text;
    private Label? _sendText;
    private Image? _codeImage;
    private Sequence? _hint;
    private Routine? _sending;
    private bool _canSend;

    /// <summary>The player's id, or "-1".</summary>
    public string _pid = "-1";

    /// <summary>Builds the scene from the installed content, since a download may have caused the failure.</summary>
    public static void Build()
    {
        if (OriginPack.Load("OriginPack/UI/Error/Error") is { } template)
            template.Instantiate().Name = template.Root.Name;
        else
            ErrorPage.Show(CBus.Instance.errorMsg);
    }

    // The managers stay as the failure has left them.
    public override void Awake_inner()
    {
        SceneAwake();
        _cbus = CBus.Instance;
        Init();
        _cbus.currentScene = sceneName;
        _cbus.isErrorShown = true;
    }

    public override void SceneAwake() => sceneName = "Error";

    public override void Init()
    {
        WakeUp();
        _text = Owner.Find("Text")?.Get<Label>();
        _sendText = Owner.Find("SendButton/Text")?.Get<Label>();
        _codeImage = Owner.Find("CQR")?.Get<Image>();
        _text!.Text = _cbus!.errorMsg;
        // The component sets the label's text in its own OnCreated, which runs later.
        if (OldProgram.IsCauseOf(_cbus.errorMsg))
            Owner.Find("Line1")!.Get<OriginText>()!.key = OldProgram.Advice;
        _sendText!.Text = OriginTexts.Find("Error/Send") ?? "";
        _quit!.Clicked += OnClickQuit;
        _send!.Clicked += OnClickSend;
        _send.Owner.SetActive(false);
        var log = "";
        try
        {
            log = TakeLog();
        }
        finally
        {
            showCQR(log == "" ? _cbus.errorExtension + "\n" + _cbus.errorMsg : log);
        }
    }

    public void OnClickQuit() => GameLoop.Quit();

    public void OnClickSend()
    {
        if (_sending is null or { IsDone: true })
            _sending = StartRoutine(Send());
    }

    /// <summary>Shows the hint for a while; a second call restarts it.</summary>
    public void Hint()
    {
        var (image, text) = (_hintImage!, _hitText!);
        image.Owner.SetActive(true);
        _hint?.Kill();
        _hint = Tweens.Sequence()
            .Append(Tweens.Fade(image, 0, 0)).Join(Tweens.Fade(text, 0, 0))
            .Append(Tweens.Fade(image, 1, 0.5f)).Join(Tweens.Fade(text, 1, 0.5f))
            .Append(Tweens.Fade(image, 0, 5)).Join(Tweens.Fade(text, 0, 5));
    }

    /// <summary>Draws the colour code of a text.</summary>
    public void showCQR(string text)
    {
        if (Encode(text) is not { } code)
            return;
        _codeImage!.Sprite = new Sprite(code) { Pivot = Vector2.Zero };
        _codeImage.Material = _codeImage.Material?.Copy() ?? new Material("");
        _codeImage.Material.Name = "cqrMaterial";
        _codeImage.Rect.Size = new(CellSize * code.Width, CellSize * code.Height);
        // Flipped, since the first cell belongs in the upper left corner.
        _codeImage.Owner.LocalScale = new(1, -1, 1);
        _codeImage.Owner.LocalPosition = new(0, -120, 0);
        if (_cover?.Rect is { } cover)
            cover.Height = _codeImage.Owner.LocalPosition.y + _codeImage.Rect.Height / 2 + CellSize - cover.Owner.LocalPosition.y;
    }

    public string Transcoding(string text) => ErrorReport.Transcode(text);

    /// <summary>While the pointer is down beside the buttons, the whole text can be read.</summary>
    protected override void OnFrame()
    {
        if (Input.ButtonPressed() && !IsOver(_send) && !IsOver(_quit))
            ShowReport(false);
        else if (Input.ButtonReleased())
            ShowReport(true);
    }

    // The failure may have left the clock stopped or the loading screen open.
    private void WakeUp()
    {
        Clock.Scale = 1;
        if (Alive(_cbus!.mainGO))
            _cbus.mainGO.Find("loadingCanvas")?.SetActive(false);
    }

    private string TakeLog()
    {
        var lua = Partner.ManagerOrNone<LuaManager>();
        _pid = lua?.GetPid?.Invoke() ?? "-1";
        _uIManager = Partner.ManagerOrNone<UIManager>();
        if (_uIManager is null)
            return "";
        if (_uIManager.GetLuaErrorLog() == "")
            lua?.toLuaSendErrorLog?.Invoke();
        _canSend = true;
        _send!.Owner.SetActive(true);
        return _uIManager.GetLuaErrorLog();
    }

    // A report that is too long for the page is truncated, as is one for which there is no code at all.
    private static Texture? Encode(string text)
    {
        for (; ; text = text[..(text.Length / 2)])
            try
            {
                var code = new CQREncoder().encodeString(text, true);
                if (code is null or { Height: <= LargestCode })
                    return code;
            }
            catch (InvalidDataException)
            {
            }
    }

    private IEnumerator Send()
    {
        using var request = ErrorReport.Post(ErrorReport.Endpoint, _uIManager?.GetLuaErrorLog() ?? "", 25);
        // A firewall in front of the server may drop the request.
        request.TimeoutSeconds = 10;
        yield return request.Send();
        // When the hint is first shown, its label gets the text for a failure.
        Hint();
        if (!request.IsNetworkError && !request.IsHttpError)
        {
            Log.Error("记录报错成功 ！！！");
            _hitText!.Text = OriginTexts.Find("Error/Sent") ?? "";
            _send!.Clicked -= OnClickSend;
        }
    }

    private void ShowReport(bool isShown)
    {
        _codeImage!.Owner.SetActive(isShown);
        _cover?.SetActive(isShown);
        _quit!.Owner.SetActive(isShown);
        _send!.Owner.SetActive(isShown && _canSend);
    }

    private static bool IsOver(Button? button) =>
        button!.Owner is { Active: true, Rect: { } rect } && button.Owner.GetAbove<Canvas>()?.ToLocal(rect, Input.Pointer) is { } place && rect.Local.Contains(place);
}
