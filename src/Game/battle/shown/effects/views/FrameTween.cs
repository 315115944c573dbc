/// <summary>A linear tween of a value between two frames of an effect.</summary>
internal struct FrameTween
{
    private int _start;
    private int _end;
    private int _first;
    private int _last;
    private float _from;
    private float _to;
    private float _step;

    public bool IsOn { get; private set; }

    public float Current { get; private set; }

    /// <summary>Whether it begins with the effect's first frame.</summary>
    public readonly bool BeginsAtOnce => _first == 0;

    public static FrameTween Between(int startFrame, int endFrame, float from, float to, float frameScale)
    {
        var tween = new FrameTween { _start = startFrame, _end = endFrame, _from = from, _to = to, IsOn = true };
        tween.Stretch(frameScale);
        return tween;
    }

    /// <summary>Multiplies the frames by a factor and restarts the tween.</summary>
    public void Stretch(float frameScale)
    {
        (_first, _last) = ((int)(_start * frameScale), (int)(_end * frameScale));
        _step = (_to - _from) / (_last - _first);
        Current = _from;
    }

    public void Step(int frame)
    {
        if (frame == _last)
            Current = _to;
        else if (frame == _first)
            Current = _from;
        else if (frame > _first && frame < _last)
            Current += _step;
    }
}
