namespace Engine;

/// <summary>Takes one line of typed text.</summary>
public sealed partial class InputField : Control
{
    private const char Dot = '•';

    private string text = "";
    private bool isPassword;
    private bool isEntering;

    /// <summary>Shows the text.</summary>
    public Label? Label { get; set; }

    /// <summary>Shows while there is no text.</summary>
    public Graphic? Placeholder { get; set; }

    /// <summary>The line where the next letter goes.</summary>
    public Graphic? Caret { get; set; }

    /// <summary>Lies behind the chosen letters.</summary>
    public Graphic? Mark { get; set; }

    /// <summary>The most characters it takes; 0 takes any number.</summary>
    public int CharacterLimit { get; set; }

    public bool IsPassword { get => isPassword; set { isPassword = value; Show(); } }

    /// <summary>Gets the text, the place and the new character, and returns what to put there; 0 for nothing.</summary>
    public Func<string, int, char, char>? Validate { get; set; }

    public string Text
    {
        get => text;
        set
        {
            if (Change(value ?? ""))
                Guard.Run(Changed, text);
        }
    }

    /// <summary>Where the next letter goes.</summary>
    public int Focus { get; private set; }

    /// <summary>The other end of the chosen letters.</summary>
    public int Anchor { get; private set; }

    public event Action<string>? Changed;

    /// <summary>Raised when Return is pressed.</summary>
    public event Action<string>? Submitted;

    /// <summary>Raised when the field loses the keyboard focus.</summary>
    public event Action<string>? Ended;

    /// <summary>Sets the text without raising <see cref="Changed"/>.</summary>
    public void Set(string value) => Change(value);

    public void Choose(int anchor, int focus)
    {
        Anchor = Math.Clamp(anchor, 0, text.Length);
        Focus = Math.Clamp(focus, 0, text.Length);
    }

    public void ChooseAll() => Choose(0, text.Length);

    public override bool Takes(PointerKind kind) => kind == PointerKind.Drag || base.Takes(kind);

    protected internal override void OnCreated()
    {
        base.OnCreated();
        if (text == "" && Label is not null)
            text = Label.Text;
        Show();
    }

    public override void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Down)
            isEntering = !IsSelected;
        base.OnPointer(kind, pointer);
    }

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (draft != "")
            return;
        // The press that enters a field leaves all of it chosen, as the Tab key does.
        if (kind == PointerKind.Drag || kind == PointerKind.Down && !isEntering)
            Choose(IndexAt(pointer.PressPosition), IndexAt(pointer.Position));
    }

    protected override void OnSelected(bool selected)
    {
        if (selected)
        {
            ChooseAll();
            return;
        }
        SetDraft("", 0);
        Guard.Run(Ended, text);
    }

    private bool Change(string value)
    {
        if (CharacterLimit > 0 && value.Length > CharacterLimit)
            value = value[..CharacterLimit];
        if (value == text)
            return false;
        var isAtEnd = Anchor == Focus && Focus == text.Length;
        text = value;
        Choose(Anchor, Focus);
        // A caret at the end stays at the end of the new text.
        if (isAtEnd)
            Choose(text.Length, text.Length);
        Show();
        return true;
    }

    private void Show()
    {
        if (Label is not null)
        {
            Label.IsRich = Label.Wraps = false;
            Label.Text = isPassword ? new string(Dot, text.Length) : text.Insert(Focus, draft);
        }
        Placeholder?.Owner.SetActive(text == "" && draft == "");
    }
}
