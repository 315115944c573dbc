using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Moves the objects below its own through the states of an <see cref="AnimationSet"/>.</summary>
public sealed class Animator : Component
{
    // Every copy of a template names the same text.
    private static readonly ConditionalWeakTable<TextAsset, AnimationSet> Sets = [];

    private readonly Dictionary<AnimationState, AnimationTrack[]> bound = [];
    private readonly HashSet<string> switches = [];
    private readonly HashSet<string> triggers = [];
    private TextAsset? source;
    private AnimationSet? set;
    private AnimationState? state;
    private double time;
    private double told = -1;

    /// <summary>The text that the states are read from.</summary>
    public TextAsset? Source
    {
        get => source;
        set
        {
            source = value;
            Set = Alive(value) ? Read(value) : null;
        }
    }

    /// <summary>Pictures that tracks may name.</summary>
    public List<Sprite> Pictures { get; } = [];

    /// <summary>Multiplies all time that passes; 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Runs on when the game's time stands still.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>The present state's name, or none.</summary>
    public string? StateName => state?.Name;

    /// <summary>Rounds since the state began: past 1 after a clip that doesn't loop, and growing with every round of one that does.</summary>
    public float NormalizedTime => state is null ? 0 : (float)(time / state.Length);

    /// <summary>All states in their order.</summary>
    public IReadOnlyList<string> StateNames => set?.StateNames ?? [];

    /// <summary>Whether there is a state of that name.</summary>
    public bool Has(string name) => set?.Find(name) is not null;

    /// <summary>All states. After a change the present one goes on if the new set has its name.</summary>
    internal AnimationSet? Set
    {
        get => set;
        set
        {
            set = value;
            bound.Clear();
            if (value?.Find(state?.Name) is { } same)
                state = same;
            else
                Begin(value?.First, 0);
        }
    }

    /// <summary>Changes to a state, unless it is the present one. Unknown names change nothing.</summary>
    public void Play(string name)
    {
        if (name != StateName)
            PlayFromStart(name);
    }

    /// <summary>Begins a state anew, or from a share of its length.</summary>
    public void PlayFromStart(string name, float normalizedTime = 0)
    {
        if (set?.Find(name) is { } found)
            Begin(found, normalizedTime);
    }

    public void SetBool(string name, bool value)
    {
        if (value)
            switches.Add(name);
        else
            switches.Remove(name);
    }

    /// <summary>Sets a switch that is cleared by the first transition that uses it.</summary>
    public void SetTrigger(string name) => triggers.Add(name);

    /// <summary>Passes time by hand, beside what the frames bring; 0 shows the state as it is.</summary>
    public void Advance(float seconds)
    {
        if (state is null)
            return;
        time += (double)seconds * Speed * state.Speed;
        var shown = state;
        Show(shown);
        Tell(shown);
        if (state == shown)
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
        state = next;
        time = next is null ? 0 : (double)normalizedTime * next.Length;
        told = normalizedTime == 0 ? -1 : time;
    }

    private void Show(AnimationState shown)
    {
        if (!bound.TryGetValue(shown, out var tracks))
            bound[shown] = tracks = Bind(shown);
        var moment = (float)(shown.IsLoop ? time - Math.Floor(time / shown.Length) * shown.Length : Math.Clamp(time, 0, shown.Length));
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
                Log.Warning($"Animation '{source?.Name}', state '{shown.Name}', on '{Name}': {failure.Message}");
            }
        }
        return [.. tracks];
    }

    // Each event once a round, also when a frame jumps over several rounds.
    private void Tell(AnimationState shown)
    {
        if (shown.Events.Length == 0 || time <= told)
        {
            told = time;
            return;
        }
        var from = told;
        told = time;
        var lastRound = shown.IsLoop ? (int)(time / shown.Length) : 0;
        for (var round = shown.IsLoop ? Math.Max(0, (int)(from / shown.Length)) : 0; round <= lastRound; round++)
            foreach (var (moment, method, argument) in shown.Events)
            {
                var at = moment + round * (double)shown.Length;
                if (at <= from || at > time)
                    continue;
                Call(method, argument);
                if (state != shown || told != time)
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
        Log.Warning($"Animation '{source?.Name}' calls '{method}', which nothing on '{Name}' has.");
    }

    private void Step()
    {
        if (!TakeStep(set!.Always))
            TakeStep(state!.Next);
    }

    private bool TakeStep(AnimationStep[] steps)
    {
        foreach (var step in steps)
        {
            if (NormalizedTime < step.At || step.IfNot is not null && switches.Contains(step.IfNot))
                continue;
            if (step.If is not null && !switches.Contains(step.If) && !triggers.Contains(step.If))
                continue;
            if (set!.Find(step.To) is not { } next || next == state && (step.If is null || !triggers.Contains(step.If)))
                continue;
            if (step.If is not null)
                triggers.Remove(step.If);
            Begin(next, 0);
            return true;
        }
        return false;
    }
}
