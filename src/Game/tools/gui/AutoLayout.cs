using Matrix4x4 = System.Numerics.Matrix4x4;

/// <summary>A group in a given area, until it is disposed.</summary>
public sealed class AutoBeginArea : IDisposable
{
    public AutoBeginArea(Rect area) => Gui.BeginArea(area);

    public AutoBeginArea(Rect area, string content) => Gui.BeginArea(area, content);

    public AutoBeginArea(Rect area, string content, string style) => Gui.BeginArea(area, content, Gui.Skin.Find(style));

    public void Dispose() => Gui.EndArea();
}

/// <summary>A group with widgets side by side, until it is disposed.</summary>
public sealed class AutoBeginHorizontal : IDisposable
{
    public AutoBeginHorizontal(params GuiOption[] layoutOptions) => Gui.BeginHorizontal(null, layoutOptions);

    public AutoBeginHorizontal(GuiStyle guiStyle, params GuiOption[] layoutOptions) => Gui.BeginHorizontal(guiStyle, layoutOptions);

    public void Dispose() => Gui.EndHorizontal();
}

/// <summary>A group with widgets one below the other, until it is disposed. The game doesn't use this.</summary>
public sealed class AutoBeginVertical : IDisposable
{
    public AutoBeginVertical(params GuiOption[] layoutOptions) => Gui.BeginVertical(null, layoutOptions);

    public AutoBeginVertical(GuiStyle guiStyle, params GuiOption[] layoutOptions) => Gui.BeginVertical(guiStyle, layoutOptions);

    public void Dispose() => Gui.EndVertical();
}

/// <summary>A scroll view, until it is disposed.</summary>
public sealed class AutoBeginScrollView : IDisposable
{
    public AutoBeginScrollView(Vector2 scrollPosition, params GuiOption[] options) => Scroll = Gui.BeginScrollView(scrollPosition, options: options);

    public AutoBeginScrollView(Vector2 scrollPosition, GuiStyle style, params GuiOption[] options) => Scroll = Gui.BeginScrollView(scrollPosition, style: style, options: options);

    public AutoBeginScrollView(Vector2 scrollPosition, bool alwaysShowHorizontal, bool alwaysShowVertical, params GuiOption[] options) =>
        Scroll = Gui.BeginScrollView(scrollPosition, alwaysShowHorizontal, alwaysShowVertical, options: options);

    /// <summary>The present scroll position, which is passed again in the next frame.</summary>
    public Vector2 Scroll { get; set; }

    public void Dispose() => Gui.EndScrollView();
}

/// <summary>Scales the widgets in a given area, until it is disposed. The game doesn't use this.</summary>
public sealed class AutoBeginZoomGroup : IDisposable
{
    private static Matrix4x4 _prevGuiMatrix;

    public AutoBeginZoomGroup(Rect guiRect, float zoomScale)
    {
        var clipped = guiRect.ScaleSizeBy(1 / zoomScale, guiRect.Min);
        Gui.BeginGroup(clipped);
        _prevGuiMatrix = Gui.Matrix;
        var corner = Matrix4x4.CreateTranslation(clipped.x, clipped.y, 0);
        Gui.Matrix = Matrix4x4.CreateTranslation(-clipped.x, -clipped.y, 0) * Matrix4x4.CreateScale(zoomScale, zoomScale, 1) * corner * _prevGuiMatrix;
    }

    public void Dispose()
    {
        Gui.Matrix = _prevGuiMatrix;
        Gui.EndGroup();
    }
}

/// <summary>A framed column. The game doesn't use this.</summary>
public sealed class AutoContent : IDisposable
{
    public AutoContent()
    {
        Gui.BeginHorizontal();
        Gui.BeginHorizontal(Gui.Skin.Find("AS TextArea"), GuiOption.MinHeight(10));
        Gui.BeginVertical();
        Gui.Space(2);
    }

    public void Dispose()
    {
        Gui.Space(3);
        Gui.EndVertical();
        Gui.EndHorizontal();
        Gui.Space(3);
        Gui.EndHorizontal();
        Gui.Space(3);
    }
}

/// <summary>A row with a tooltip in an editor. The game doesn't use this.</summary>
public sealed class AutoEditorTipButton : IDisposable
{
    public readonly string tip;
    public readonly bool end;

    public AutoEditorTipButton(string tip, bool end)
    {
        (this.tip, this.end) = (tip, end);
        Gui.BeginHorizontal();
    }

    public void Dispose() => Gui.EndHorizontal();
}
