using System.Text;
using System.Text.RegularExpressions;

namespace Plume;

/// <summary>A field for typed text ("InputField") with the rules for names and lengths.</summary>
public partial class UIInputField : SpriteWidget
{
    private const int NameLength = 20;

    /// <summary>Which characters are accepted; must be set before the widget is initialised.</summary>
    public InputFieldCustom Custom = InputFieldCustom.Special;

    public Image? Img;

    private InputField? _input;
    private Action<string>? _listeners;

    public InputField? Input { get { Init(); return _input; } }

    protected override bool HasPlace => Img is not null;

    protected override Sprite? Sprite
    {
        get => Img?.Sprite;
        set
        {
            Img!.Sprite = value;
            if (_input is not null)
                _input.NormalSprite = value;
        }
    }

    protected override Material? Surface { set => Img!.Material = value; }

    protected override void InitPrivate()
    {
        _input = Owner.Get<InputField>();
        Img = Owner.Get<Image>();
        if (_input is not null)
        {
            if (Custom == InputFieldCustom.CharLimit)
                _input.Validate = ValidateCharLimit;
            else if (Custom == InputFieldCustom.Special)
                (_input.Validate, _input.CharacterLimit) = (MyValidate, NameLength);
        }
        base.InitPrivate();
    }

    public override void Clear()
    {
        base.Clear();
        if (_input is not null && Custom is (InputFieldCustom.Special or InputFieldCustom.CharLimit))
            _input.Validate = null;
    }

    public string GetText() => Input!.Text;

    public void SetText(string text) => Input!.Text = text;

    public int GetLength() => Input!.Text.Length;

    public void SetPlaceHolder(string text)
    {
        if (Input!.Placeholder is Label label)
            label.Text = text;
    }

    public void FocusInputField() => PointerEvents.Select(Input);

    public void SetCharacterLimit(int limit) => Input!.CharacterLimit = limit;

    /// <summary>Shows the text as it is, or as dots.</summary>
    public void ShowPassword(bool isShow)
    {
        Input!.IsPassword = !isShow;
        FocusInputField();
    }

    public void OnValueChange(Action? luaFunction)
    {
        var changed = Guarded(luaFunction);
        Action<string> listener = _ => changed?.Invoke();
        _listeners += listener;
        Input!.Changed += listener;
    }

    public void RemoveAllListeners()
    {
        Input!.Changed -= _listeners;
        _listeners = null;
    }

    /// <summary>0 for a valid text, 1 for a forbidden character, 2 if it is too short, 3 if it is too long.</summary>
    public int CheckText(int maxByteCount)
    {
        var length = Encoding.UTF8.GetByteCount(Input!.Text);
        return length < 2 ? 2 : length > maxByteCount ? 3 : Forbidden().IsMatch(_input!.Text) ? 1 : 0;
    }

    private static char MyValidate(string text, int place, char typed) => char.IsAsciiLetterOrDigit(typed) || typed == '_' ? typed : '\0';

    // The limit counts bytes. The selected text has already been removed.
    private char ValidateCharLimit(string text, int place, char typed)
    {
        var limit = _input!.CharacterLimit;
        return limit < 1 || Encoding.UTF8.GetByteCount(text) + Encoding.UTF8.GetByteCount([typed]) <= limit ? typed : '\0';
    }

    [GeneratedRegex(@"[\t\n\r\x20-\x2f\x3a-\x40\x5b\x5d-\x60\x7b\x7d\x7e\u00b7\u00d7\u2014\u2015\u2018\u2019\u201c\u201d\u2022\u2026\u3001\u3002\u300a\u300b\uff01\uff03\uff08\uff09\uff0c\uff1a\uff1b\uff1f\uff20\uffe5]")]
    private static partial Regex Forbidden();
}
