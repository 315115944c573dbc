/// <summary>Changes the colour of everything until it is disposed. The game doesn't use this.</summary>
public sealed class AutoChangeColor : IDisposable
{
    public AutoChangeColor(Color newColor) => (PreviousColor, Gui.Color) = (Gui.Color, newColor);

    private Color PreviousColor { get; }

    public void Dispose() => Gui.Color = PreviousColor;
}

/// <summary>Changes the background colour until it is disposed. The game doesn't use this.</summary>
public sealed class AutoChangeBkColor : IDisposable
{
    public AutoChangeBkColor(Color newColor) => (PreviousColor, Gui.BackgroundColor) = (Gui.BackgroundColor, newColor);

    private Color PreviousColor { get; }

    public void Dispose() => Gui.BackgroundColor = PreviousColor;
}

/// <summary>Changes the text colour until it is disposed.</summary>
public sealed class AutoChangeContentColor : IDisposable
{
    public AutoChangeContentColor(Color newColor) => (PreviousColor, Gui.ContentColor) = (Gui.ContentColor, newColor);

    private Color PreviousColor { get; }

    public void Dispose() => Gui.ContentColor = PreviousColor;
}

/// <summary>Changes the font size of the given styles until it is disposed; by default, of labels, buttons and toggles.</summary>
public sealed class AutoFontSize : IDisposable
{
    private readonly GuiStyle[] _styles;
    private readonly int[] _sizes;

    public AutoFontSize(float size, params GuiStyle[] styles)
    {
        _styles = styles.Length > 0 ? [.. styles] : [Gui.Skin.Label, Gui.Skin.Button, Gui.Skin.Toggle];
        _sizes = [.. _styles.Select(style => style.FontSize)];
        foreach (var style in _styles)
            style.FontSize = (int)size;
    }

    public void Dispose()
    {
        for (var index = 0; index < _styles.Length; index++)
            _styles[index].FontSize = _sizes[index];
    }
}

/// <summary>Changes the alignment of labels until it is disposed. The game doesn't use this.</summary>
public sealed class AutoLabelAlign : IDisposable
{
    private readonly TextAlign _previous = Gui.Skin.Label.Align;

    public AutoLabelAlign(TextAlign align) => Gui.Skin.Label.Align = align;

    public void Dispose() => Gui.Skin.Label.Align = _previous;
}

/// <summary>Sets the margins of a style, and sets them again when it is disposed. The game doesn't use this.</summary>
public sealed class AutoStyleMargin : IDisposable
{
    private readonly GuiStyle _style;
    private readonly GuiOffset _margin, _overflow, _padding;

    public AutoStyleMargin(GuiStyle style, GuiOffset margin, GuiOffset? padding = null, GuiOffset? overflow = null)
    {
        (_style, _margin, _padding, _overflow) = (style, margin, padding ?? style.Padding, overflow ?? style.Overflow);
        Set();
    }

    public void Dispose() => Set();

    private void Set() => (_style.Margin, _style.Padding, _style.Overflow) = (_margin, _padding, _overflow);
}
