namespace Plume;

/// <summary>Streams the objects beside the road: loads those that come into view, and unloads those that have left it.</summary>
public class StreamCtrl(InternalTrainManager owner) : CtrlBase<InternalTrainManager>(owner)
{
    private const double Pause = 1;

    private readonly List<IStreamObj> _loadingObjs = [];
    private readonly List<IStreamObj> _loadedObjs = [];
    private bool _isPop;
    private double _currTime;

    public override bool IsGenerateGo => false;

    public override void Init() { }

    public void Push(IStreamObj obj)
    {
        obj.ObjState = ObjState.ReadyLoad;
        _loadingObjs.Add(obj);
    }

    public void Pop(IStreamObj obj)
    {
        _loadedObjs.Remove(obj);
        _loadingObjs.Remove(obj);
        _isPop = true;
    }

    public override void OnUpdate()
    {
        if (Owner.IsInTrainMap && !_isPop && Clock.Now > _currTime + Pause)
        {
            _currTime = Clock.Now;
            Load();
            Unload();
            // A script that an object calls may remove other objects.
            foreach (var thing in _loadedObjs.ToArray())
                if (_loadedObjs.Contains(thing))
                    thing.OnUpdate();
        }
        _isPop = false;
    }

    public override void Dispose()
    {
        _loadingObjs.Clear();
        _loadedObjs.Clear();
        _isPop = false;
    }

    private void Load()
    {
        for (var index = _loadingObjs.Count - 1; index >= 0; index--)
        {
            var thing = _loadingObjs[index];
            thing.LoadRes();
            _loadedObjs.Add(thing);
            _loadingObjs.RemoveAt(index);
        }
    }

    private void Unload()
    {
        for (var index = _loadedObjs.Count - 1; index >= 0; index--)
            if (_loadedObjs[index] is { IsOutCamera: true } thing)
            {
                thing.UnLoadRes();
                _loadedObjs.RemoveAt(index);
            }
    }
}
