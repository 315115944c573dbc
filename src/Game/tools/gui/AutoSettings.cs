/// <summary>Another colour for a while. The game doesn't use this.</summary>
public sealed class AutoChangeColor : IDisposable
{
    public AutoChangeColor(Color newColor) => (PreviousColor, Gui.Color) = (Gui.Color, newColor);

    private Color PreviousColor { get; }

    public void Dispose() => Gui.Color = PreviousColor;
}

/// <summary>Another colour behind texts for a while. The game doesn't use this.</summary>
public sealed class AutoChangeBkColor : IDisposable
{
    public AutoChangeBkColor(Color newColor) => (PreviousColor, Gui.BackgroundColor) = (Gui.BackgroundColor, newColor);

    private Color PreviousColor { get; }

    public void Dispose() => Gui.BackgroundColor = PreviousColor;
}

/// <summary>Another colour of texts for a while.</summary>
public sealed class AutoChangeContentColor : IDisposable
{
    public AutoChangeContentColor(Color newColor) => (PreviousColor, Gui.ContentColor) = (Gui.ContentColor, newColor);

    private Color PreviousColor { get; }

    public void Dispose() => Gui.ContentColor = PreviousColor;
}

/// <summary>Another type size for a while: of the given styles, or of labels, buttons and toggles.</summary>
public sealed class AutoFontSize : IDisposable
{
    private readonly GuiStyle[] m_ps;
    private readonly int[] m_sizes;

    public AutoFontSize(float size, params GuiStyle[] ps)
    {
        m_ps = ps.Length > 0 ? [.. ps] : [Gui.Skin.Label, Gui.Skin.Button, Gui.Skin.Toggle];
        m_sizes = [.. m_ps.Select(style => style.FontSize)];
        foreach (var style in m_ps)
            style.FontSize = (int)size;
    }

    public void Dispose()
    {
        for (var index = 0; index < m_ps.Length; index++)
            m_ps[index].FontSize = m_sizes[index];
    }
}

/// <summary>Labels lie elsewhere in their room for a while. The game doesn't use this.</summary>
public sealed class AutoLabelAlign : IDisposable
{
    private readonly TextAlign old = Gui.Skin.Label.Align;

    public AutoLabelAlign(TextAlign a) => Gui.Skin.Label.Align = a;

    public void Dispose() => Gui.Skin.Label.Align = old;
}

/// <summary>Gives a style other distances, which it keeps, whatever changes them meanwhile. The game doesn't use this.</summary>
public sealed class AutoStyleMargin : IDisposable
{
    private readonly GuiStyle style;
    private readonly GuiOffset margin, overflow, padding;

    public AutoStyleMargin(GuiStyle style, GuiOffset margin, GuiOffset? padding = null, GuiOffset? overflow = null)
    {
        (this.style, this.margin, this.padding, this.overflow) = (style, margin, padding ?? style.Padding, overflow ?? style.Overflow);
        Set();
    }

    public void Dispose() => Set();

    private void Set() => (style.Margin, style.Padding, style.Overflow) = (margin, padding, overflow);
}
