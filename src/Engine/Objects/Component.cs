using System.Collections;

namespace Engine;

/// <summary>A piece of behaviour or data on a scene object, with callbacks for the object's life.</summary>
public abstract class Component : Living
{
    private bool enabled = true;

    /// <summary>The object that carries this component; set before any callback runs.</summary>
    public SceneObject Owner { get; private set; } = null!;

    public string Name { get => Owner.Name; set => Owner.Name = value; }

    /// <summary>The component's own switch; callbacks run only while it is on and the object is active.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            // A component that isn't created yet gets its callbacks in its turn.
            if (Owner is not null && !(Owner.IsWaking && (State & ComponentState.Created) == 0))
                Callbacks.Refresh(this);
        }
    }

    public bool IsActiveAndEnabled => enabled && !IsGone && Owner is { Active: true };

    internal ComponentState State { get; set; }
    internal CallbackKinds Kinds { get; private set; }
    internal long Order { get; private set; }

    /// <summary>At once when the component appears on an active object, else when the object first becomes active.</summary>
    protected internal virtual void OnCreated() { }

    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before the component's first fixed step or frame.</summary>
    protected internal virtual void OnStarted() { }

    /// <summary>60 times a second of game time.</summary>
    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After all frame callbacks, routines and tweens of the frame.</summary>
    protected internal virtual void OnAfterFrame() { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>The window was minimised (true) or is back (false).</summary>
    protected internal virtual void OnPause(bool paused) { }

    /// <summary>The player has turned to another window.</summary>
    protected internal virtual void OnFocusLost() { }

    /// <summary>The program is about to end; before any destroy callback.</summary>
    protected internal virtual void OnQuit() { }

    /// <summary>Takes the component off its object at the end of the frame.</summary>
    public void Destroy()
    {
        if (!IsGone)
            Destruction.Add(this);
    }

    /// <summary>Takes the component off its object before this returns.</summary>
    public void DestroyNow() => Destruction.End(this);

    /// <summary>Runs a routine to its first wait, at once, and goes on with it each frame; none on a dead or inactive host.</summary>
    public Routine? StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopAllRoutines() => Routines.StopAll(this);

    public T? Get<T>() where T : class => Owner.Get<T>();

    internal void Attach(SceneObject owner)
    {
        Owner = owner;
        Order = Callbacks.NextOrder();
        Kinds = Callbacks.KindsOf(GetType());
    }
}
