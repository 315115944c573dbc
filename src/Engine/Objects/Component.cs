using System.Collections;

namespace Engine;

/// <summary>A part of a scene object that adds data or behaviour, with callbacks for the object's life cycle.</summary>
public abstract class Component : Living
{
    private bool _enabled = true;

    /// <summary>The object that carries this component; set before any callback runs.</summary>
    public SceneObject Owner { get; private set; } = null!;

    public string Name { get => Owner.Name; set => Owner.Name = value; }

    /// <summary>The component's own switch; callbacks run only while it is on and the object is active.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            // A component whose object is being activated gets its callbacks later, in the regular order.
            if (Owner is not null && !(Owner.IsWaking && (State & ComponentState.Created) == 0))
                Callbacks.Refresh(this);
        }
    }

    public bool IsActiveAndEnabled => _enabled && !IsGone && Owner is { Active: true };

    internal ComponentState State { get; set; }
    internal CallbackKinds Kinds { get; private set; }
    internal long Order { get; private set; }

    /// <summary>Immediately when the component is added to an active object, otherwise when the object is first activated.</summary>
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

    /// <summary>The window has lost the focus.</summary>
    protected internal virtual void OnFocusLost() { }

    /// <summary>The program is about to end; before any destroy callback.</summary>
    protected internal virtual void OnQuit() { }

    /// <summary>Destroys the component at the end of the frame.</summary>
    public void Destroy()
    {
        if (!IsGone)
            Destruction.Add(this);
    }

    /// <summary>Destroys the component immediately.</summary>
    public void DestroyNow() => Destruction.End(this);

    /// <summary>Starts a routine: runs it up to its first wait, and resumes it in later frames. None if the component is destroyed or inactive.</summary>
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
