/// <summary>A number of an effect that grows between two of the effect's frames and then stays.</summary>
internal struct FrameDrift
{
    private int start;
    private int end;
    private int first;
    private int last;
    private float speed;

    public float Current { get; private set; }

    public static FrameDrift Between(int startFrame, int endFrame, float speed, float frameScale)
    {
        var drift = new FrameDrift { start = startFrame, end = endFrame, speed = speed };
        drift.Stretch(frameScale);
        return drift;
    }

    public void Stretch(float frameScale) => (first, last) = ((int)(start * frameScale), (int)(end * frameScale));

    public void Step(int frame)
    {
        if (frame == first)
            Current = 0;
        else if (frame > first && frame < last)
            Current += speed;
    }
}
