using System.Collections;

namespace Engine;

/// <summary>The asynchronous loading of a scene.</summary>
public sealed class SceneLoad : Operation
{
    private const float Ready = 0.9f;
    private readonly IEnumerator? _preparation;
    private float _progress;

    internal SceneLoad(SceneSource source, bool additive)
    {
        Source = source;
        IsAdditive = additive;
        _preparation = source.Prepare?.Invoke();
    }

    /// <summary>While this is off, loading pauses at 0.9, before the scene is built.</summary>
    public bool MayActivate { get; set; } = true;

    public override float Progress => IsDone ? 1 : _progress;

    internal SceneSource Source { get; }
    internal bool IsAdditive { get; }

    /// <summary>Continues loading; true when the scene can be built.</summary>
    internal bool Advance()
    {
        if (_progress < Ready)
        {
            if (Prepare())
                _progress = _preparation?.Current is float share ? Math.Clamp(share, 0, 1) * Ready : _progress;
            else
                _progress = Ready;
            return false;
        }
        return MayActivate;
    }

    internal void Finish() => Complete();

    /// <summary>Continues to load the scene's assets; false when done. After a failure, the remaining ones are loaded when the scene is built.</summary>
    private bool Prepare()
    {
        try
        {
            return _preparation?.MoveNext() == true;
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
            return false;
        }
    }
}
