namespace Plume;

// What scripts can change on a button.
public partial class UIBtn
{
    public void SetClickParam(string parameter) => _clickParameter = parameter;

    public void SetClickFunction(Action<UIBtn, string>? callback) => _luaBtnClick = Guarded(callback);

    public void SetLongPressFunction(Action<UIBtn, string>? callback) => _luaBtnLongPress = Guarded(callback);

    public void SetMoveEnterFunction(Action<UIBtn, string>? callback) => _luaBtnMoveEnter = Guarded(callback);

    public void SetMoveExitFunction(Action<UIBtn, string>? callback) => _luaBtnMoveExit = Guarded(callback);

    public void SetExtraBtnClick(Action? callback) => _onExtraClick = Guarded(callback);

    /// <summary>Gives the button the keyboard focus: Return clicks it.</summary>
    public void Focus() => PointerEvents.Select(Btn);

    /// <summary>Whether clicks call the script; the button looks the same.</summary>
    public void SetBtnInteractable(bool isInteractable) => _interactable = isInteractable;

    public void SetColor(string colorStr)
    {
        Color.TryParse(colorStr, out var color);
        Img!.Color = color;
    }

    /// <summary>Enables or disables the hit area of an irregular button.</summary>
    public void SetPolygonEnable(bool isEnable)
    {
        Init();
        if (_polygon is not null)
            _polygon.Enabled = isEnable;
    }

    public void SetNativeSize() => Img!.SetNativeSize();

    public Vector2 GetSize() => Img!.Rect.SizeDelta;
}
