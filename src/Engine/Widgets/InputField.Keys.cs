namespace Engine;

public sealed partial class InputField
{
    private const double Blink = 0.5;

    private string _draft = "";
    private int _draftCaret;

    /// <summary>The caret's rectangle in the window, beside which an input method shows its candidates.</summary>
    public Rect? CaretPlace
    {
        get
        {
            if (Label is null || Owner.GetAbove<Canvas>() is not { } canvas)
                return null;
            var (x, area) = (PlaceOf(Shown.Caret), Label.Rect.Local);
            var (low, high) = (canvas.ToScreen(Label.Owner.ToWorldPoint(new(x, area.y, 0))), canvas.ToScreen(Label.Owner.ToWorldPoint(new(x, area.Top, 0))));
            return new(low.x, low.y, 1, high.y - low.y);
        }
    }

    /// <summary>Whether an input method has unfinished text here, and so handles the keys itself.</summary>
    internal bool HasDraft => _draft != "";

    /// <summary>The caret's index and the selected range in the displayed text, including the unfinished text of an input method.</summary>
    private (int Caret, int Start, int End) Shown => !HasDraft ? (Focus, Math.Min(Anchor, Focus), Math.Max(Anchor, Focus))
        : (Focus + _draftCaret, Focus, Focus + _draft.Length);

    protected internal override void OnFrame() => ShowCaret();

    internal override void Write(InputEvent happened)
    {
        if (happened.Kind == InputKind.Draft)
            SetDraft(happened.Text, happened.Caret);
        else if (happened.Kind == InputKind.Text)
        {
            SetDraft("", 0);
            Insert(happened.Text);
        }
        else if (happened.IsDown && !HasDraft)
            Press(happened.Key, isFirst: !happened.IsRepeat);
    }

    private void Press(Key key, bool isFirst)
    {
        if (Input.KeyHeld(Key.Control) || Input.KeyHeld(Key.Command))
            Command(key);
        if (key == Key.Backspace)
            Remove(-1);
        else if (key == Key.Delete)
            Remove(1);
        else if (key == Key.Left)
            Move(Focus - 1);
        else if (key == Key.Right)
            Move(Focus + 1);
        else if (key == Key.Home)
            Move(0);
        else if (key == Key.End)
            Move(_text.Length);
        else if (key == Key.Return && isFirst)
            Guard.Run(Submitted, _text);
        else if (key == Key.Escape && isFirst)
            PointerEvents.Select(null);
    }

    /// <summary>The selected part of the text.</summary>
    private (int Start, int End) Chosen => (Math.Min(Anchor, Focus), Math.Max(Anchor, Focus));

    private void Command(Key key)
    {
        var (start, end) = Chosen;
        if (key == Key.A)
            ChooseAll();
        else if (key == Key.V)
            Insert(Platform.Clipboard.ReplaceLineEndings(" "));
        // Passwords can't be copied.
        else if (key is Key.C or Key.X && end > start && !_isPassword)
        {
            Platform.Clipboard = _text[start..end];
            if (key == Key.X)
                Remove(0);
        }
    }

    private void SetDraft(string word, int caret)
    {
        if (word != "" && Anchor != Focus)
            Remove(0);
        (_draft, _draftCaret) = (word, Math.Clamp(caret, 0, word.Length));
        Show();
    }

    private void Insert(string typed)
    {
        if (typed == "")
            return;
        var (start, end) = Chosen;
        var changed = _text.Remove(start, end - start);
        foreach (var character in typed)
        {
            var taken = Validate is null ? character : Validate(changed, start, character);
            if (taken < ' ' || CharacterLimit > 0 && changed.Length >= CharacterLimit)
            {
                // The first half of a surrogate pair doesn't stay without the second.
                if (char.IsLowSurrogate(character) && start > 0 && char.IsHighSurrogate(changed[start - 1]))
                    changed = changed.Remove(--start, 1);
                continue;
            }
            changed = changed.Insert(start++, taken.ToString());
        }
        Text = changed;
        Choose(start, start);
    }

    private void Remove(int step)
    {
        var (start, end) = Chosen;
        if (start == end)
            (start, end) = step < 0 ? (NextIndex(start, -1), start) : (start, NextIndex(start, step));
        Text = _text.Remove(start, end - start);
        Choose(start, start);
    }

    private void Move(int to)
    {
        to = to == Focus - 1 ? NextIndex(Focus, -1) : to == Focus + 1 ? NextIndex(Focus, 1) : to;
        Choose(Input.KeyHeld(Key.Shift) ? Anchor : to, to);
    }

    // Surrogate pairs are never split.
    private int NextIndex(int place, int step)
    {
        var next = Math.Clamp(place + step, 0, _text.Length);
        return next > 0 && next < _text.Length && char.IsSurrogatePair(_text[next - 1], _text[next]) ? next + step : next;
    }

    private int IndexAt(Vector2 screen)
    {
        if (Label is null || Owner.GetAbove<Canvas>()?.ToLocal(Label.Rect, screen) is not { x: var x })
            return Focus;
        var letters = Label!.Layout.Letters;
        var start = Label.LineStart(Label.Layout.Size.x);
        foreach (var letter in letters)
            if (x < start + letter.X + letter.Width / 2)
                return letter.Index;
        return _text.Length;
    }

    private float PlaceOf(int index)
    {
        var letters = Label!.Layout.Letters;
        var start = Label.LineStart(Label.Layout.Size.x);
        foreach (var letter in letters)
            if (letter.Index >= index)
                return start + letter.X;
        return letters.Length == 0 ? start : start + letters[^1].X + letters[^1].Width;
    }

    private void ShowCaret()
    {
        if (Label is null)
            return;
        Scroll(Label);
        if (Caret is not null)
        {
            Caret.Enabled = IsSelected && Clock.RealNow % (Blink * 2) < Blink;
            Caret.Rect.AnchoredPosition = new(PlaceOf(Shown.Caret) - Label.Rect.Local.x, Caret.Rect.AnchoredPosition.y);
        }
        if (Mark is null)
            return;
        var (start, end) = (PlaceOf(Shown.Start), PlaceOf(Shown.End));
        Mark.Enabled = IsSelected && end > start;
        Mark.Rect.Width = end - start;
        Mark.Rect.AnchoredPosition = new(start - Label.Rect.Local.x + (end - start) * Mark.Rect.Pivot.x, Mark.Rect.AnchoredPosition.y);
    }

    // In a text that is longer than the field, the place where the player writes stays visible.
    private void Scroll(Label label)
    {
        var room = Math.Max(0, label.Rect.Width - (Caret?.Rect.Width ?? 0));
        var start = label.LineStart(label.Layout.Size.x);
        var (place, end) = (PlaceOf(HasDraft ? Shown.End : Focus) - start, PlaceOf(int.MaxValue) - start);
        label.Scrolled = IsSelected ? Math.Min(Math.Clamp(label.Scrolled, place - room, place), Math.Max(0, end - room)) : 0;
    }
}
