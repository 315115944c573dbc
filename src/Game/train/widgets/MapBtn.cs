namespace Plume;

/// <summary>Something on the world map that can be clicked ("MapBtn").</summary>
public class MapBtn : MapBase, IPointerTarget
{
    private Action<string?>? _luaBtnClick;
    private string? _clickParams;

    public void SetClickFunction(Action<string?>? luaClick) => _luaBtnClick = Guarded(luaClick);

    public void SetClickParam(string? clickParam) => _clickParams = clickParam;

    public void ButtonClick(PointerState? eventData) => _luaBtnClick?.Invoke(_clickParams);

    public bool Takes(PointerKind kind) => kind == PointerKind.Click;

    public void OnPointer(PointerKind kind, PointerState pointer) => ButtonClick(pointer);
}
