/// <summary>A prompt with one or two buttons. It needs no scripts, since it is also used before they are loaded.</summary>
public class TipsView : Component
{
    private SceneObject? _trans;
    private Button _btn_bg_cancel = null!;
    private Button _btn_cancel = null!;
    private Button _btn_conform = null!;
    private Button _btn_conform_only = null!;
    private Label _txt_context = null!;

    /// <summary>Shows or hides the prompt.</summary>
    public void OpenTips(bool hasOpen)
    {
        if (_trans is null)
            FindParts(Owner.Children[0]);
        _trans!.SetActive(hasOpen);
    }

    /// <param name="isActiveCancelBG">A click outside of the prompt cancels it.</param>
    public void Tips(string context, string conform, string cancel, Action? configCB, Action? cancelCB, bool isActiveCancelBG)
    {
        Show(context, hasChoice: true);
        _btn_bg_cancel.Owner.SetActive(isActiveCancelBG);
        Bind(_btn_conform, conform, configCB);
        Bind(_btn_cancel, cancel, cancelCB);
        Bind(_btn_bg_cancel, null, cancelCB);
    }

    /// <summary>Shows a message with a single button.</summary>
    public void OnlyConformTips(string context, string conform, Action? configCB)
    {
        Show(context, hasChoice: false);
        _btn_bg_cancel.Owner.SetActive(false);
        Bind(_btn_conform_only, conform, configCB);
    }

    private void Show(string context, bool hasChoice)
    {
        OpenTips(true);
        _btn_conform.Owner.SetActive(hasChoice);
        _btn_cancel.Owner.SetActive(hasChoice);
        _btn_conform_only.Owner.SetActive(!hasChoice);
        _txt_context.Text = context;
    }

    private void Bind(Button button, string? text, Action? answer)
    {
        if (text is not null)
            button.Owner.Find("Txt_")!.Get<Label>()!.Text = text;
        button.ClearClicked();
        button.Clicked += () =>
        {
            // Closed first, since the callback may open the next prompt.
            OpenTips(false);
            answer?.Invoke();
        };
    }

    private void FindParts(SceneObject root)
    {
        _trans = root;
        _btn_bg_cancel = root.Find("Btn_BG_Cancel")!.Get<Button>()!;
        _btn_cancel = root.Find("Btn_Cancel")!.Get<Button>()!;
        _btn_conform = root.Find("Btn_Confirm")!.Get<Button>()!;
        _btn_conform_only = root.Find("Btn_Confirm_Only")!.Get<Button>()!;
        _txt_context = root.Find("Img_BG/Txt_")!.Get<Label>()!;
    }
}
