namespace Plume;

/// <summary>A text ("Txt") that scripts set, fade and type.</summary>
public partial class UITxt : UIBase
{
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    /// <summary>The record of the initial text; 0 for none.</summary>
    public int _txtId;

    /// <summary>The callbacks of the links in the text, by their number.</summary>
    public Action?[]? actions;

    private float _perCharSpeed = 0.02f;
    private Tween? _contentTween;
    private Tween? _fadeTween;

    private Label? _text;

    public Label? Txt { get { Init(); return _text; } }

    protected override void InitPrivate()
    {
        _perCharSpeed = GameSetting.Instance.uiTxtPerCharSpeed;
        _text = Owner.Get<Label>();
        if (_txtId != 0 && _text is not null)
            ShowRecord(_text);
        base.InitPrivate();
    }

    private void ShowRecord(Label label)
    {
        if (Lua.GetCA?.Invoke(_txtId, "TextFactory") is not { } record)
            Log.Warning($"There is no text {_txtId} for {StringUtility.GetCurrTransformCallBackName(Owner, "Text")}.");
        else if (record.Get<string>("text") is { Length: > 0 } text)
            label.Text = text;
    }

    public override void Clear()
    {
        base.Clear();
        _contentTween?.Kill();
        _fadeTween?.Kill();
        _contentTween = _fadeTween = null;
        actions = null;
    }

    public void SetText(string? text) => Txt!.Text = string.IsNullOrEmpty(text) ? "" : Unescape(Filter(text));

    public void SetTextCallback(string text, Action?[]? actions)
    {
        this.actions = actions is null ? null : Array.ConvertAll(actions, Guarded);
        SetText(text);
    }

    public void SetColor(string colorStr)
    {
        if (colorStr == "")
            return;
        Color.TryParse(colorStr, out var color);
        SetColor(color);
    }

    public void SetColor(Color color) => Txt!.Color = color;

    public override void SetAlpha(float alpha) => SetTextAlpha(alpha);

    public void SetTextAlpha(float alpha) => Txt!.Color = Txt.Color.WithAlpha(alpha);

    public void SetTweenFade(float alpha, float duration, Action? luaFunction = null) =>
        _fadeTween = Tweens.Fade(Txt!, alpha, duration).OnComplete(Guarded(luaFunction));

    /// <summary>Types the text letter by letter.</summary>
    public void SetTweenContent(string content, Action? luaFunction = null, float speed = 0)
    {
        _contentTween?.Kill();
        content = Unescape(Filter(Unescape(content)));
        _contentTween = Txt!.Type(content, (speed == 0 ? _perCharSpeed : speed) * content.Length).OnComplete(Guarded(luaFunction));
    }

    public void CompleteTween()
    {
        _contentTween?.Complete();
        _fadeTween?.Complete();
    }

    public void PauseTween()
    {
        _contentTween?.Pause();
        _fadeTween?.Pause();
    }

    public void PlayTween()
    {
        _contentTween?.Play();
        _fadeTween?.Play();
    }

    public void SetAlignment(int alignment) => Txt!.Align = (TextAlign)alignment;

    public float GetHeight() => Txt!.PreferredSize.y;

    public float GetWidth() => Txt!.UnwrappedSize.x;

    public void SetHeight() => Txt!.Rect.Height = GetHeight();

    public void SetWidth() => Txt!.Rect.Width = GetWidth();

    /// <summary>The number of characters without tags.</summary>
    public float GetLength() => Tag().Replace(Txt!.Text, "").Length;

    /// <summary>Makes all spaces non-breaking.</summary>
    public void OnTextChange() => Txt!.Text = Txt.Text.Replace(' ', NonBreakingSpace);

    public void SetTxtFontSize(int size) => Txt!.Size = size;
}
