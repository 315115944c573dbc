// These classes only have an effect in an editor. They exist here for panels that are shared with one.

/// <summary>Handles in an editor's view. The game doesn't use this.</summary>
public sealed class AutoBeginHandles : IDisposable
{
    public void Dispose() { }
}

/// <summary>Disables widgets in an editor. The game doesn't use this.</summary>
public sealed class AutoEditorDisabledGroup : IDisposable
{
    public AutoEditorDisabledGroup(bool disable) { }

    public void Dispose() { }
}

/// <summary>Indents lines in an editor. The game doesn't use this.</summary>
public sealed class AutoEditorIndentLevel : IDisposable
{
    public AutoEditorIndentLevel(int levels) { }

    public void Dispose() { }
}

/// <summary>Sets the width of labels in an editor. The game doesn't use this.</summary>
public sealed class AutoLabelWidth : IDisposable
{
    public AutoLabelWidth(float width) { }

    public void Dispose() { }
}

/// <summary>Groups widgets that a toggle in an editor enables. The game doesn't use this.</summary>
public sealed class AutoEditorToggleGroup : IDisposable
{
    public AutoEditorToggleGroup(bool toggle, string name) { }

    public bool Toggle { get; set; }

    public void Dispose() { }
}
