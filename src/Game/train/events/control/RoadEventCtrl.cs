namespace Plume;

/// <summary>Owns events on the rails, which the train reaches one after the other and stops for.</summary>
public abstract class RoadEventCtrl<T>(EventCtrl owner) : BaseEventCtrl(owner) where T : TrainBaseEvent
{
    private readonly Dictionary<(PathInfo Piece, float Distance), T> _dictionary = [];
    private int _eventIndex;
    private PathEvent? _currentEvent;

    /// <summary>The event that the train has reached, and for which it stops in the next step.</summary>
    private PathEvent? _reached;

    /// <summary>The index of the next event in the list of the current piece.</summary>
    public virtual int EventIndex
    {
        get => _eventIndex;
        set
        {
            var events = Events;
            var next = value < events.Count ? events[value] : null;
            _eventIndex = value;
            CurrEvent = next;
        }
    }

    /// <summary>The next event.</summary>
    public PathEvent? CurrEvent
    {
        get => _currentEvent;
        set
        {
            if (Equals(_currentEvent, value))
                return;
            _currentEvent = value;
            if (value is null)
            {
                Player.StateCtrl.RemoveKey(EventKey);
                Player.StateCtrl.RemoveKey(RecordKey);
                return;
            }
            if (_dictionary.TryGetValue(PlaceOf(value), out var known))
                Current = known;
            else
                Make(value);
            Player.StateCtrl.SetData(EventKey, value);
            Player.StateCtrl.SetData(RecordKey, Current?.ca);
        }
    }

    public float DecelerationDistance => Player.DecelerationDistance;

    /// <summary>The product of the next event.</summary>
    protected T? Current { get; set; }

    /// <summary>The keys under which the train's states find the next event and its record.</summary>
    protected abstract string EventKey { get; }

    protected abstract string RecordKey { get; }

    protected abstract List<PathEvent> Events { get; }

    /// <summary>Creates the product of an event.</summary>
    protected abstract void Make(PathEvent pathEvent);

    protected void Keep(PathEvent pathEvent, T made) => Current = _dictionary[PlaceOf(pathEvent)] = made;

    /// <summary>Makes the train brake in time, and stop one step after it has reached the event.</summary>
    protected void WatchTrain()
    {
        var state = Journey.CurrTrainState;
        if (_currentEvent is null || Current is null || state == TrainState.Event)
            return;
        var remain = Journey.HeadRemain;
        if (Current.ca.isDeceleration)
        {
            if (state == TrainState.Eventing)
                return;
            if (remain < _currentEvent.distance + DecelerationDistance)
                Journey.ChangeState(TrainState.Eventing, null);
        }
        if (_reached == _currentEvent)
        {
            _reached = null;
            Journey.ChangeState(TrainState.Event, null);
        }
        else if (remain <= _currentEvent.distance)
            _reached = _currentEvent;
    }

    /// <summary>After some events the train is moved on a little.</summary>
    protected void MoveTrain()
    {
        if (_currentEvent is not null && Current is { ca: { isMove: true } ca })
            Player.SetTrainInfo(Journey.InnerPathIndex, _currentEvent.distance - (float)ca.disMove);
    }

    /// <summary>Removes the first event of the piece. If that was the next one, the one after it becomes the next.</summary>
    protected void RemoveFirst()
    {
        Log.Info("事件成功移除..." + Events[0].id);
        Events.RemoveAt(0);
        // The next one may equal the one that is gone.
        CurrEvent = null;
        EventIndex = Math.Max(0, _eventIndex - 1);
        TellNext();
    }

    protected void TellNext()
    {
        if (_eventIndex < Events.Count)
            Log.Info("接下来的事件..." + Events[_eventIndex].id);
    }

    /// <summary>Makes the previous event the next one again.</summary>
    protected void StepBack()
    {
        EventIndex--;
        _reached = _currentEvent;
    }

    protected void End(T? shown)
    {
        if (shown is null)
            return;
        foreach (var (place, known) in _dictionary)
            if (known == shown)
                _dictionary.Remove(place);
        if (Current == shown)
            Current = null;
        shown.Destroy();
    }

    public override void Dispose()
    {
        foreach (var shown in _dictionary.Values)
            shown.Destroy();
        _dictionary.Clear();
        Current = null;
        // The next journey may have no event of this kind.
        CurrEvent = null;
        _reached = null;
        _eventIndex = -1;
    }

    // Another piece may have an event at the same distance.
    private (PathInfo Piece, float Distance) PlaceOf(PathEvent pathEvent) => (Player.CurrInfo!, pathEvent.distance);
}
