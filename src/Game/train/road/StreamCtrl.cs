namespace Plume;

/// <summary>Streams the objects beside the road: loads those that come into view, and unloads those that have left it.</summary>
public class StreamCtrl(InternalTrainManager owner) : CtrlBase<InternalTrainManager>(owner)
{
    private const double Pause = 1;

    private readonly List<IStreamObj> _waiting = [];
    private readonly List<IStreamObj> _loaded = [];
    private bool _hasRemoved;
    private double _lastUpdate;

    public override bool IsGenerateGo => false;

    public override void Init() { }

    public void Push(IStreamObj obj)
    {
        obj.ObjState = ObjState.ReadyLoad;
        _waiting.Add(obj);
    }

    public void Pop(IStreamObj obj)
    {
        _loaded.Remove(obj);
        _waiting.Remove(obj);
        _hasRemoved = true;
    }

    public override void OnUpdate()
    {
        if (Owner.IsInTrainMap && !_hasRemoved && Clock.Now > _lastUpdate + Pause)
        {
            _lastUpdate = Clock.Now;
            Load();
            Unload();
            // A script that an object calls may remove other objects.
            foreach (var thing in _loaded.ToArray())
                if (_loaded.Contains(thing))
                    thing.OnUpdate();
        }
        _hasRemoved = false;
    }

    public override void Dispose()
    {
        _waiting.Clear();
        _loaded.Clear();
        _hasRemoved = false;
    }

    private void Load()
    {
        for (var index = _waiting.Count - 1; index >= 0; index--)
        {
            var thing = _waiting[index];
            thing.LoadRes();
            _loaded.Add(thing);
            _waiting.RemoveAt(index);
        }
    }

    private void Unload()
    {
        for (var index = _loaded.Count - 1; index >= 0; index--)
            if (_loaded[index] is { IsOutCamera: true } thing)
            {
                thing.UnLoadRes();
                _loaded.RemoveAt(index);
            }
    }
}
