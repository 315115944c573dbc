using System.Collections;

/// <summary>Runs routines for objects that are no components, and ends all routines of an owner together.</summary>
public class CoroutineManager(Component m) : ManagerBase
{
    // Init runs before the constructor's body, so the map is made there.
    private Dictionary<object, List<Routine>>? _coroutineDic;
    private Component? _hostComponent = m;

    internal IEnumerable<KeyValuePair<object, List<Routine>>> Owned => _coroutineDic ?? [];

    public override void Init()
    {
        base.Init();
        _coroutineDic = new(ReferenceEqualityComparer.Instance);
    }

    public Routine? Reg(object target, IEnumerator enumerator)
    {
        if (_hostComponent?.StartRoutine(enumerator) is not { } routine)
            return null;
        var routines = _coroutineDic!.GetNewIfNo(target);
        // Owners that live as long as the game never unregister.
        routines.RemoveAll(static earlier => earlier.IsDone);
        routines.Add(routine);
        return routine;
    }

    public void Stop(object target, Routine? coroutine)
    {
        if (coroutine is not null && _coroutineDic?.Get(target) is { } routines && routines.Remove(coroutine))
            coroutine.Stop();
    }

    public void UnReg(object target)
    {
        if (_coroutineDic is null || !_coroutineDic.Remove(target, out var routines))
            return;
        foreach (var routine in routines)
            routine.Stop();
    }

    /// <summary>Starts a routine without an owner.</summary>
    public void StartCoroutine(IEnumerator iCoroutine)
    {
        if (Alive(_hostComponent))
            _hostComponent.StartRoutine(iCoroutine);
        else
            Log.Error("不存在目标游戏对象!");
    }

    // A scene change keeps every routine running.
    public override void Clear() => base.Clear();

    public override void Destroy()
    {
        base.Destroy();
        if (Alive(_hostComponent))
            _hostComponent.StopAllRoutines();
        _coroutineDic = null;
        _hostComponent = null;
    }
}
