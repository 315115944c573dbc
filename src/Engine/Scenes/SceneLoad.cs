using System.Collections;

namespace Engine;

/// <summary>A scene that is being loaded in steps.</summary>
public sealed class SceneLoad : Operation
{
    private const float Ready = 0.9f;
    private readonly IEnumerator? preparation;
    private float progress;

    internal SceneLoad(SceneSource source, bool additive)
    {
        Source = source;
        IsAdditive = additive;
        preparation = source.Prepare?.Invoke();
    }

    /// <summary>While this is off, the load stops at 0.9, ready to go on.</summary>
    public bool MayActivate { get; set; } = true;

    public override float Progress => IsDone ? 1 : progress;

    internal SceneSource Source { get; }
    internal bool IsAdditive { get; }

    /// <summary>Continues loading; true when the scene can be built.</summary>
    internal bool Advance()
    {
        if (progress < Ready)
        {
            if (Prepare())
                progress = preparation?.Current is float share ? Math.Clamp(share, 0, 1) * Ready : progress;
            else
                progress = Ready;
            return false;
        }
        return MayActivate;
    }

    internal void Finish() => Complete();

    /// <summary>Continues loading what the scene needs; false when nothing is left. After a failure, the scene loads the rest itself when it is built.</summary>
    private bool Prepare()
    {
        try
        {
            return preparation?.MoveNext() == true;
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
            return false;
        }
    }
}
