using System.Collections;

/// <summary>
/// Runs coroutines for objects that aren't components, and stops all coroutines of an owner together. They continue over scene changes.
/// </summary>
public class CoroutineManager(Component host) : ManagerBase
{
    private readonly Dictionary<object, List<Routine>> _coroutines = new(ReferenceEqualityComparer.Instance);
    private Component? _hostComponent = host;

    internal IEnumerable<KeyValuePair<object, List<Routine>>> Owned => _coroutines;

    public Routine? Reg(object target, IEnumerator enumerator)
    {
        if (_hostComponent?.StartRoutine(enumerator) is not { } routine)
            return null;
        var routines = _coroutines.GetNewIfNo(target);
        // Some owners never unregister, so finished coroutines are removed here.
        routines.RemoveAll(static earlier => earlier.IsDone);
        routines.Add(routine);
        return routine;
    }

    public void Stop(object target, Routine? coroutine)
    {
        if (coroutine is not null && _coroutines.Get(target) is { } routines && routines.Remove(coroutine))
            coroutine.Stop();
    }

    public void UnReg(object target)
    {
        if (!_coroutines.Remove(target, out var routines))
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

    public override void Destroy()
    {
        base.Destroy();
        if (Alive(_hostComponent))
            _hostComponent.StopAllRoutines();
        _coroutines.Clear();
        _hostComponent = null;
    }
}
