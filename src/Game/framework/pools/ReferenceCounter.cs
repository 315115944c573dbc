/// <summary>Tracks the owners of a pooled object, and calls back when the last one is removed.</summary>
public class ReferenceCounter(Action? callBack)
{
    private readonly List<object?> _refList = [];
    private Action? _nullRefCallBack = callBack;

    /// <summary>An owner added twice must be removed twice.</summary>
    public void AddRef(object? refOwner) => _refList.Add(refOwner);

    public void RemoveRef(object? refOwner)
    {
        _refList.Remove(refOwner);
        if (_refList.Count == 0)
            _nullRefCallBack?.Invoke();
    }

    public int GetRefCount() => _refList.Count;

    /// <summary>Removes all owners without calling back.</summary>
    public void Clear() => _refList.Clear();

    public void Destroy()
    {
        Clear();
        _nullRefCallBack = null;
    }

    internal void SetNullRefCallBack(Action? callBack) => _nullRefCallBack = callBack;
}
