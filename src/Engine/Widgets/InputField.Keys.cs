namespace Engine;

public sealed partial class InputField
{
    private const double FirstRepeat = 0.4;
    private const double NextRepeat = 0.04;
    private const double Blink = 0.5;

    private double repeatsAt;

    protected internal override void OnFrame()
    {
        if (IsSelected && CanBeUsed)
            ReadKeys();
        ShowCaret();
    }

    private void ReadKeys()
    {
        if (Input.KeyHeld(Key.Control) || Input.KeyHeld(Key.Command))
            ReadCommands();
        else
            Insert(Input.Text);
        if (IsTyped(Key.Backspace))
            Remove(-1);
        if (IsTyped(Key.Delete))
            Remove(1);
        if (IsTyped(Key.Left))
            Move(Focus - 1);
        if (IsTyped(Key.Right))
            Move(Focus + 1);
        if (IsTyped(Key.Home))
            Move(0);
        if (IsTyped(Key.End))
            Move(text.Length);
        if (Input.KeyPressed(Key.Return))
            Guard.Run(Submitted, text);
        else if (Input.KeyPressed(Key.Escape))
            PointerEvents.Select(null);
    }

    private void ReadCommands()
    {
        var (start, end) = (Math.Min(Anchor, Focus), Math.Max(Anchor, Focus));
        if (Input.KeyPressed(Key.A))
            Choose(0, text.Length);
        else if (Input.KeyPressed(Key.V))
            Insert(Platform.Clipboard.ReplaceLineEndings(" "));
        // A password never leaves its field.
        else if ((Input.KeyPressed(Key.C) || Input.KeyPressed(Key.X)) && end > start && !isPassword)
        {
            Platform.Clipboard = text[start..end];
            if (Input.KeyPressed(Key.X))
                Remove(0);
        }
    }

    private void Insert(string typed)
    {
        if (typed == "")
            return;
        var (start, end) = (Math.Min(Anchor, Focus), Math.Max(Anchor, Focus));
        var changed = text.Remove(start, end - start);
        foreach (var character in typed)
        {
            var taken = Validate is null ? character : Validate(changed, start, character);
            if (taken < ' ' || CharacterLimit > 0 && changed.Length >= CharacterLimit)
                continue;
            changed = changed.Insert(start++, taken.ToString());
        }
        Text = changed;
        Choose(start, start);
    }

    private void Remove(int step)
    {
        var (start, end) = (Math.Min(Anchor, Focus), Math.Max(Anchor, Focus));
        if (start == end)
            (start, end) = step < 0 ? (Beside(start, -1), start) : (start, Beside(start, step));
        Text = text.Remove(start, end - start);
        Choose(start, start);
    }

    private void Move(int to)
    {
        to = to == Focus - 1 ? Beside(Focus, -1) : to == Focus + 1 ? Beside(Focus, 1) : to;
        Choose(Input.KeyHeld(Key.Shift) ? Anchor : to, to);
    }

    // A letter of two characters is never cut.
    private int Beside(int place, int step)
    {
        var next = Math.Clamp(place + step, 0, text.Length);
        return next > 0 && next < text.Length && char.IsSurrogatePair(text[next - 1], text[next]) ? next + step : next;
    }

    private bool IsTyped(Key key)
    {
        if (Input.KeyPressed(key))
        {
            repeatsAt = Clock.RealNow + FirstRepeat;
            return true;
        }
        if (!Input.KeyHeld(key) || Clock.RealNow < repeatsAt)
            return false;
        repeatsAt = Clock.RealNow + NextRepeat;
        return true;
    }

    private int IndexAt(float x)
    {
        var letters = Label!.Layout.Letters;
        var start = Label.LineStart(Label.Layout.Size.x);
        foreach (var letter in letters)
            if (x < start + letter.X + letter.Width / 2)
                return letter.Index;
        return text.Length;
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
        if (Caret is not null)
        {
            Caret.Enabled = IsSelected && Clock.RealNow % (Blink * 2) < Blink;
            Caret.Rect.AnchoredPosition = new(PlaceOf(Focus) - Label.Rect.Local.x, Caret.Rect.AnchoredPosition.y);
        }
        if (Mark is null)
            return;
        var (start, end) = (PlaceOf(Math.Min(Anchor, Focus)), PlaceOf(Math.Max(Anchor, Focus)));
        Mark.Enabled = IsSelected && end > start;
        Mark.Rect.Width = end - start;
        Mark.Rect.AnchoredPosition = new(start - Label.Rect.Local.x + (end - start) * Mark.Rect.Pivot.x, Mark.Rect.AnchoredPosition.y);
    }
}
