namespace Engine;

/// <summary>An action on one object during a part of a <see cref="TimelineDirector"/>'s timeline.</summary>
public abstract class TimelineClip : Component
{
    /// <summary>The start, in seconds on the timeline.</summary>
    public float From { get; set; }

    public float To { get; set; }

    /// <summary>The object's path relative to the director; empty for the director itself.</summary>
    public string On { get; set; } = "";

    /// <summary>The object while the clip plays.</summary>
    public SceneObject? Target { get; private set; }

    /// <summary>Called once when the clip starts.</summary>
    protected virtual void OnBegin() { }

    /// <summary>Called in every frame of the clip, with the seconds since its start.</summary>
    protected abstract void OnPlay(float time);

    /// <summary>Called once when the clip is over or the director stops.</summary>
    protected virtual void OnEnd() { }

    protected internal override void OnDestroyed() => End();

    internal void Show(SceneObject director, double time)
    {
        if (time < From || time >= To)
        {
            End();
            return;
        }
        if (!Alive(Target))
        {
            Target = On == "" ? director : director.Find(On);
            if (!Alive(Target))
                return;
            Guard.Run(OnBegin);
        }
        Guard.Run(OnPlay, (float)(time - From));
    }

    internal void End()
    {
        if (Target is null)
            return;
        if (Alive(Target))
            Guard.Run(OnEnd);
        Target = null;
    }
}
