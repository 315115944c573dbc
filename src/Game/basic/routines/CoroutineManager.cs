using System.Collections;

/// <summary>Runs coroutines for objects that aren't components, and stops all coroutines of an owner together.</summary>
public class CoroutineManager(Component m) : ManagerBase
{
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
        // Some owners never unregister, so finished coroutines are removed here.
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

    /// <summary>Starts a coroutine without an owner.</summary>
    public void StartCoroutine(IEnumerator coroutine)
    {
        if (Alive(_hostComponent))
            _hostComponent.StartRoutine(coroutine);
        else
            Log.Error("不存在目标游戏对象!");
    }

    // Coroutines continue over scene changes.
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
