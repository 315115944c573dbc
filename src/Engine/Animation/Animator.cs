using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Moves the objects below its own through the states of an <see cref="AnimationSet"/>.</summary>
public sealed class Animator : Component
{
    // Cached, since all copies of a template share the same text.
    private static readonly ConditionalWeakTable<TextAsset, AnimationSet> Sets = [];

    private readonly Dictionary<AnimationState, AnimationTrack[]> _bound = [];
    private readonly HashSet<string> _switches = [];
    private readonly HashSet<string> _triggers = [];
    private TextAsset? _source;
    private AnimationSet? _set;
    private AnimationState? _state;
    private double _time;
    private double _eventTime = -1;

    /// <summary>The text that the states are read from.</summary>
    public TextAsset? Source
    {
        get => _source;
        set
        {
            _source = value;
            Set = Alive(value) ? Read(value) : null;
        }
    }

    /// <summary>Pictures that tracks may name.</summary>
    public List<Sprite> Pictures { get; } = [];

    /// <summary>The playback speed; 0 pauses.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it ignores <see cref="Clock.Scale"/>, and so runs on while the game is paused.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>The present state's name, or none.</summary>
    public string? StateName => _state?.Name;

    /// <summary>The playback position in lengths of the state: it goes past 1 after the end, and keeps growing in a loop.</summary>
    public float NormalizedTime => _state is null ? 0 : (float)(_time / _state.Length);

    /// <summary>All states in their order.</summary>
    public IReadOnlyList<string> StateNames => _set?.StateNames ?? [];

    /// <summary>Whether there is a state of that name.</summary>
    public bool Has(string name) => _set?.Find(name) is not null;

    /// <summary>All states. When the set is replaced, the current state continues if the new set has one of the same name.</summary>
    internal AnimationSet? Set
    {
        get => _set;
        set
        {
            _set = value;
            _bound.Clear();
            if (value?.Find(_state?.Name) is { } same)
                _state = same;
            else
                Begin(value?.First, 0);
        }
    }

    /// <summary>Changes to a state, unless it is the current one. Does nothing for an unknown name.</summary>
    public void Play(string name)
    {
        if (name != StateName)
            PlayFromStart(name);
    }

    /// <summary>Restarts a state, from the given fraction of its length.</summary>
    public void PlayFromStart(string name, float normalizedTime = 0)
    {
        if (_set?.Find(name) is { } found)
            Begin(found, normalizedTime);
    }

    /// <summary>Returns to the start of the first state, and finds the objects of its tracks anew.</summary>
    public void Rewind()
    {
        _bound.Clear();
        Begin(_set?.First, 0);
    }

    public void SetBool(string name, bool value)
    {
        if (value)
            _switches.Add(name);
        else
            _switches.Remove(name);
    }

    /// <summary>Sets a switch that is cleared by the first transition that uses it.</summary>
    public void SetTrigger(string name) => _triggers.Add(name);

    /// <summary>Advances the animation, in addition to the automatic update in each frame; 0 applies the current pose.</summary>
    public void Advance(float seconds)
    {
        if (_state is null)
            return;
        _time += (double)seconds * Speed * _state.Speed;
        var shown = _state;
        Show(shown);
        CallEvents(shown);
        if (_state == shown)
            Step();
    }

    protected internal override void OnFrame() => Advance(IsUnscaled ? Clock.RealDelta : Clock.Delta);

    private static AnimationSet? Read(TextAsset text)
    {
        try
        {
            return Sets.GetValue(text, static text => AnimationSet.Read(text.Text));
        }
        catch (InvalidDataException failure)
        {
            Log.Error($"Animation '{text.Name}' can't be read: {failure.Message}");
            return null;
        }
    }

    private void Begin(AnimationState? next, float normalizedTime)
    {
        _state = next;
        _time = next is null ? 0 : (double)normalizedTime * next.Length;
        _eventTime = normalizedTime == 0 ? -1 : _time;
    }

    private void Show(AnimationState shown)
    {
        if (!_bound.TryGetValue(shown, out var tracks))
            _bound[shown] = tracks = Bind(shown);
        var moment = (float)(shown.IsLoop ? _time - Math.Floor(_time / shown.Length) * shown.Length : Math.Clamp(_time, 0, shown.Length));
        foreach (var track in tracks)
            track.Apply(moment);
    }

    private AnimationTrack[] Bind(AnimationState shown)
    {
        var tracks = new List<AnimationTrack>();
        foreach (var (path, property, keys) in shown.Tracks)
        {
            try
            {
                KeyReader.In($"'{path}' {property}", () => tracks.Add(AnimationBinding.Bind(Owner, path, property, keys, Pictures)));
            }
            catch (InvalidDataException failure)
            {
                Log.Warning($"Animation '{_source?.Name}', state '{shown.Name}', on '{Name}': {failure.Message}");
            }
        }
        return [.. tracks];
    }

    // Calls each event once per loop, even if a frame skips several loops.
    private void CallEvents(AnimationState shown)
    {
        if (shown.Events.Length == 0 || _time <= _eventTime)
        {
            _eventTime = _time;
            return;
        }
        var from = _eventTime;
        _eventTime = _time;
        var lastRound = shown.IsLoop ? (int)(_time / shown.Length) : 0;
        for (var round = shown.IsLoop ? Math.Max(0, (int)(from / shown.Length)) : 0; round <= lastRound; round++)
            foreach (var (moment, method, argument) in shown.Events)
            {
                var at = moment + round * (double)shown.Length;
                if (at <= from || at > _time)
                    continue;
                Call(method, argument);
                if (_state != shown || _eventTime != _time)
                    return;
            }
    }

    private void Call(string method, string? argument)
    {
        foreach (var component in Owner.Components.ToArray())
        {
            var found = component.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public)
                .FirstOrDefault(info => info.Name == method && info.GetParameters().Length == (argument is null ? 0 : 1));
            if (found is null)
                continue;
            Guard.Run(() => found.Invoke(component, BindingFlags.DoNotWrapExceptions, null, argument is null ? [] : [TextValue.Parse(argument, found.GetParameters()[0].ParameterType)], null));
            return;
        }
        Log.Warning($"Animation '{_source?.Name}' calls '{method}', which nothing on '{Name}' has.");
    }

    private void Step()
    {
        if (!TakeTransition(_set!.Always))
            TakeTransition(_state!.Next);
    }

    private bool TakeTransition(AnimationStep[] steps)
    {
        foreach (var step in steps)
        {
            if (NormalizedTime < step.At || step.IfNot is not null && _switches.Contains(step.IfNot))
                continue;
            if (step.If is not null && !_switches.Contains(step.If) && !_triggers.Contains(step.If))
                continue;
            if (_set!.Find(step.To) is not { } next || next == _state && (step.If is null || !_triggers.Contains(step.If)))
                continue;
            if (step.If is not null)
                _triggers.Remove(step.If);
            Begin(next, 0);
            return true;
        }
        return false;
    }
}
