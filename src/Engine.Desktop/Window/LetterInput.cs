using SDL;

namespace Engine.Desktop;

/// <summary>Enables the system's text input while a text field has the focus, and positions the candidates of an input method beside the caret.</summary>
internal sealed unsafe class LetterInput(SystemWindow window)
{
    private InputField? _field;
    private bool _isSecret;
    private SDL_Rect _place;

    public void Refresh()
    {
        var selected = PointerEvents.Selected is InputField { CanBeUsed: true } writing ? writing : null;
        if (selected != _field || selected?.IsPassword is { } hides && hides != _isSecret)
            Turn(selected);
        if (_field?.CaretPlace is { } caret)
            Place(caret);
    }

    private void Turn(InputField? to)
    {
        SDL3.SDL_StopTextInput(window.Handle);
        (_field, _isSecret, _place) = (to, to?.IsPassword == true, default);
        if (to is null)
            return;
        var kind = SDL3.SDL_CreateProperties();
        SDL3.SDL_SetNumberProperty(kind, SDL3.SDL_PROP_TEXTINPUT_TYPE_NUMBER,
            (long)(_isSecret ? SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_PASSWORD_HIDDEN : SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT));
        // Names and phrases have a single line, and aren't to be corrected.
        SDL3.SDL_SetBooleanProperty(kind, SDL3.SDL_PROP_TEXTINPUT_MULTILINE_BOOLEAN, false);
        SDL3.SDL_SetBooleanProperty(kind, SDL3.SDL_PROP_TEXTINPUT_AUTOCORRECT_BOOLEAN, false);
        SDL3.SDL_StartTextInputWithProperties(window.Handle, kind);
        SDL3.SDL_DestroyProperties(kind);
    }

    private void Place(Rect caret)
    {
        var scale = (float)window.Size.Width / Screen.Width;
        var next = new SDL_Rect { x = (int)(caret.x * scale), y = (int)((Screen.Height - caret.Top) * scale), w = 1, h = (int)(caret.height * scale) };
        if (next.x == _place.x && next.y == _place.y && next.h == _place.h)
            return;
        _place = next;
        SDL3.SDL_SetTextInputArea(window.Handle, &next, 0);
    }
}
