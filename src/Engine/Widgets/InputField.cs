namespace Engine;

/// <summary>A text field with a single line.</summary>
public sealed partial class InputField : Control
{
    private const char PasswordCharacter = '•';

    private string _text = "";
    private bool _isPassword;
    private bool _isEntering;

    /// <summary>Displays the text.</summary>
    public Label? Label { get; set; }

    /// <summary>Visible while there is no text.</summary>
    public Graphic? Placeholder { get; set; }

    /// <summary>The line where the next letter goes.</summary>
    public Graphic? Caret { get; set; }

    /// <summary>Drawn behind the selected text.</summary>
    public Graphic? Mark { get; set; }

    /// <summary>The maximum number of characters; 0 for no limit.</summary>
    public int CharacterLimit { get; set; }

    public bool IsPassword { get => _isPassword; set { _isPassword = value; Show(); } }

    /// <summary>Called for each new character with the text and its index; returns the character to insert, or 0 for none.</summary>
    public Func<string, int, char, char>? Validate { get; set; }

    public string Text
    {
        get => _text;
        set
        {
            if (Change(value ?? ""))
                Guard.Run(Changed, _text);
        }
    }

    /// <summary>The caret's index.</summary>
    public int Focus { get; private set; }

    /// <summary>The other end of the selection.</summary>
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
        Anchor = Math.Clamp(anchor, 0, _text.Length);
        Focus = Math.Clamp(focus, 0, _text.Length);
    }

    public void ChooseAll() => Choose(0, _text.Length);

    public override bool Takes(PointerKind kind) => kind == PointerKind.Drag || base.Takes(kind);

    protected internal override void OnCreated()
    {
        base.OnCreated();
        if (_text == "" && Label is not null)
            _text = Label.Text;
        Show();
    }

    public override void OnPointer(PointerKind kind, PointerState pointer)
    {
        if (kind == PointerKind.Down)
            _isEntering = !IsSelected;
        base.OnPointer(kind, pointer);
    }

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (HasDraft)
            return;
        // The click that gives a field the focus selects all of it, as the Tab key does. A drag keeps its start, since the text may scroll meanwhile.
        if (kind == PointerKind.Drag || kind == PointerKind.Down && !_isEntering)
        {
            Choose(kind == PointerKind.Down || _isEntering ? IndexAt(pointer.PressPosition) : Anchor, IndexAt(pointer.Position));
            _isEntering = false;
        }
    }

    protected override void OnSelected(bool selected)
    {
        if (selected)
        {
            ChooseAll();
            return;
        }
        // An input method's unfinished word may look finished, so it stays. In a password it isn't shown.
        var word = _isPassword ? "" : _draft;
        SetDraft("", 0);
        Insert(word);
        Guard.Run(Ended, _text);
    }

    private bool Change(string value)
    {
        if (CharacterLimit > 0 && value.Length > CharacterLimit)
            value = value[..(char.IsHighSurrogate(value[CharacterLimit - 1]) ? CharacterLimit - 1 : CharacterLimit)];
        if (value == _text)
            return false;
        var isAtEnd = Anchor == Focus && Focus == _text.Length;
        _text = value;
        Choose(Anchor, Focus);
        // A caret at the end moves along with the end.
        if (isAtEnd)
            Choose(_text.Length, _text.Length);
        Show();
        return true;
    }

    private void Show()
    {
        if (Label is not null)
        {
            Label.IsRich = Label.Wraps = false;
            Label.Text = _isPassword ? new string(PasswordCharacter, _text.Length) : _text.Insert(Focus, _draft);
        }
        Placeholder?.Owner.SetActive(_text == "" && !HasDraft);
    }
}
