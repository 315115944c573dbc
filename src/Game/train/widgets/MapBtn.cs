namespace Plume;

/// <summary>Something on the world map that can be clicked ("MapBtn").</summary>
public class MapBtn : MapBase, IPointerTarget
{
    private Action<string?>? _clicked;
    private string? _clickArgument;

    public void SetClickFunction(Action<string?>? luaClick) => _clicked = Guarded(luaClick);

    public void SetClickParam(string? clickParam) => _clickArgument = clickParam;

    public void ButtonClick(PointerState? eventData) => _clicked?.Invoke(_clickArgument);

    public bool Takes(PointerKind kind) => kind == PointerKind.Click;

    public void OnPointer(PointerKind kind, PointerState pointer) => ButtonClick(pointer);
}
