/// <summary>A number of an effect that goes from one value to another between two of the effect's frames.</summary>
internal struct FrameTween
{
    private int start;
    private int end;
    private int first;
    private int last;
    private float from;
    private float to;
    private float step;

    public bool IsOn { get; private set; }

    public float Current { get; private set; }

    /// <summary>Whether it changes something from the very beginning on.</summary>
    public readonly bool BeginsAtOnce => first == 0;

    public static FrameTween Between(int startFrame, int endFrame, float from, float to, float frameScale)
    {
        var tween = new FrameTween { start = startFrame, end = endFrame, from = from, to = to, IsOn = true };
        tween.Stretch(frameScale);
        return tween;
    }

    /// <summary>Makes it so many times as long, and begins anew.</summary>
    public void Stretch(float frameScale)
    {
        (first, last) = ((int)(start * frameScale), (int)(end * frameScale));
        step = (to - from) / (last - first);
        Current = from;
    }

    public void Step(int frame)
    {
        if (frame == last)
            Current = to;
        else if (frame == first)
            Current = from;
        else if (frame > first && frame < last)
            Current += step;
    }
}
