/// <summary>Tracks the owners of a pooled object, and calls back when the last one is removed.</summary>
public class ReferenceCounter(Action? callBack)
{
    private readonly List<object?> _owners = [];
    private Action? _onLastRemoved = callBack;

    /// <summary>An owner added twice must be removed twice.</summary>
    public void AddRef(object? refOwner) => _owners.Add(refOwner);

    public void RemoveRef(object? refOwner)
    {
        _owners.Remove(refOwner);
        if (_owners.Count == 0)
            _onLastRemoved?.Invoke();
    }

    public int GetRefCount() => _owners.Count;

    /// <summary>Removes all owners without calling back.</summary>
    public void Clear() => _owners.Clear();

    public void Destroy()
    {
        Clear();
        _onLastRemoved = null;
    }

    internal void SetNullRefCallBack(Action? callBack) => _onLastRemoved = callBack;
}
