/// <summary>A value that grows at constant speed between two frames of an effect and then stays.</summary>
internal struct FrameDrift
{
    private int _start;
    private int _end;
    private int _first;
    private int _last;
    private float _speed;

    public float Current { get; private set; }

    public static FrameDrift Between(int startFrame, int endFrame, float speed, float frameScale)
    {
        var drift = new FrameDrift { _start = startFrame, _end = endFrame, _speed = speed };
        drift.Stretch(frameScale);
        return drift;
    }

    public void Stretch(float frameScale) => (_first, _last) = ((int)(_start * frameScale), (int)(_end * frameScale));

    public void Step(int frame)
    {
        if (frame == _first)
            Current = 0;
        else if (frame > _first && frame < _last)
            Current += _speed;
    }
}
