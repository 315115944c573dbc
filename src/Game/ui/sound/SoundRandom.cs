/// <summary>Selects one of several sounds at random; it never plays itself.</summary>
public class SoundRandom(SoundRandomCA ca) : Sound(ca)
{
    public new SoundRandomCA ca => (SoundRandomCA)base.ca;

    /// <summary>Returns the id of a random sound, which differs from the last one if there are others.</summary>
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

/// <summary>The record of a sound that is selected at random.</summary>
public class SoundRandomCA : SoundCA
{
    [Property("音效列表", After = nameof(isBindAction))] public List<SoundRandomFVO> list = [];

    /// <summary>The index of the last sound.</summary>
    internal int last = -1;
}

/// <summary>One of the sounds to select from.</summary>
public class SoundRandomFVO
{
    [Reference<SoundFactory>("音效")] public FactoryOrder sound = new();
}
