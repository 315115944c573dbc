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

    /// <summary>Goes on loading and tells whether the scene can be built now.</summary>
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

    /// <summary>Goes on loading what the scene needs, and tells whether there is more; what fails is left to the scene itself.</summary>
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
