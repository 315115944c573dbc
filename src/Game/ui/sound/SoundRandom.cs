/// <summary>Stands for one of several sounds; it never plays itself.</summary>
public class SoundRandom : Sound
{
    public new SoundRandomCA ca = null!;

    public SoundRandom(SoundRandomCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (SoundRandomCA)base.ca;
    }

    /// <summary>The id of the next sound: any of them, but never the last one again when there are others.</summary>
    internal int Draw()
    {
        if (ca.list.Count == 0)
            return 0;
        var index = (int)(SafeMath.RandomUnsafe() * ca.list.Count);
        if (index == ca.last)
            index = (index + 1) % ca.list.Count;
        ca.last = index;
        return ca.list[index].sound.id;
    }
}
