/// <summary>Stands for one of several sounds; it never plays itself.</summary>
public class SoundRandom(SoundRandomCA ca) : Sound(ca)
{
    public new SoundRandomCA ca => (SoundRandomCA)base.ca;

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

/// <summary>A sound that is another one each time.</summary>
public class SoundRandomCA : SoundCA
{
    [Property("音效列表", After = nameof(isBindAction))] public List<SoundRandomFVO> list = [];

    /// <summary>The place of the last one.</summary>
    internal int last = -1;
}

/// <summary>One of the sounds that take turns.</summary>
public class SoundRandomFVO
{
    [Reference<SoundFactory>("音效")] public FactoryOrder sound = new();
}
