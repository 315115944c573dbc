/// <summary>A prompt with one or two buttons. It needs no scripts, since it is also used before they are loaded.</summary>
public class TipsView : Component
{
    private readonly Dictionary<Button, Action?> _answers = [];
    private SceneObject? _prompt;
    private Button _background = null!;
    private Button _cancel = null!;
    private Button _confirm = null!;
    private Button _onlyConfirm = null!;
    private Label _text = null!;

    /// <summary>Shows or hides the prompt.</summary>
    public void OpenTips(bool isOpen)
    {
        if (_prompt is null)
            FindParts(Owner.Children[0]);
        _prompt!.SetActive(isOpen);
    }

    /// <param name="cancelsOutside">A click outside of the prompt cancels it.</param>
    public void Tips(string text, string confirmText, string cancelText, Action? onConfirm, Action? onCancel, bool cancelsOutside)
    {
        Show(text, hasChoice: true);
        _background.Owner.SetActive(cancelsOutside);
        Bind(_confirm, confirmText, onConfirm);
        Bind(_cancel, cancelText, onCancel);
        Bind(_background, null, onCancel);
    }

    /// <summary>Shows a message with a single button.</summary>
    public void OnlyConformTips(string text, string confirmText, Action? onConfirm)
    {
        Show(text, hasChoice: false);
        _background.Owner.SetActive(false);
        Bind(_onlyConfirm, confirmText, onConfirm);
    }

    private void Show(string text, bool hasChoice)
    {
        OpenTips(true);
        _confirm.Owner.SetActive(hasChoice);
        _cancel.Owner.SetActive(hasChoice);
        _onlyConfirm.Owner.SetActive(!hasChoice);
        _text.Text = text;
    }

    private void Bind(Button button, string? text, Action? answer)
    {
        if (text is not null)
            button.Owner.Find("Txt_")!.Get<Label>()!.Text = text;
        _answers[button] = answer;
    }

    private void Answer(Button button)
    {
        // Closed first, since the callback may open the next prompt.
        OpenTips(false);
        _answers[button]?.Invoke();
    }

    private void FindParts(SceneObject root)
    {
        _prompt = root;
        _background = root.Find("Btn_BG_Cancel")!.Get<Button>()!;
        _cancel = root.Find("Btn_Cancel")!.Get<Button>()!;
        _confirm = root.Find("Btn_Confirm")!.Get<Button>()!;
        _onlyConfirm = root.Find("Btn_Confirm_Only")!.Get<Button>()!;
        _text = root.Find("Img_BG/Txt_")!.Get<Label>()!;
        foreach (var button in (Button[])[_background, _cancel, _confirm, _onlyConfirm])
            button.Clicked += () => Answer(button);
    }
}
