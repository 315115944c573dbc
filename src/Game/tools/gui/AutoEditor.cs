// These mean something in an editor only. Panels that are shared with one may have them here too.

/// <summary>Handles in an editor's view. The game doesn't use this.</summary>
public sealed class AutoBeginHandles : IDisposable
{
    public void Dispose() { }
}

/// <summary>Widgets that an editor switches off. The game doesn't use this.</summary>
public sealed class AutoEditorDisabledGroup : IDisposable
{
    public AutoEditorDisabledGroup(bool disable) { }

    public void Dispose() { }
}

/// <summary>Lines that an editor indents. The game doesn't use this.</summary>
public sealed class AutoEditorIndentLevel : IDisposable
{
    public AutoEditorIndentLevel(int add) { }

    public void Dispose() { }
}

/// <summary>How wide an editor's labels are. The game doesn't use this.</summary>
public sealed class AutoLabelWidth : IDisposable
{
    public AutoLabelWidth(float w) { }

    public void Dispose() { }
}

/// <summary>Widgets that an editor's switch turns on. The game doesn't use this.</summary>
public sealed class AutoEditorToggleGroup : IDisposable
{
    public AutoEditorToggleGroup(bool toggle, string name) { }

    public bool Toggle { get; set; }

    public void Dispose() { }
}
