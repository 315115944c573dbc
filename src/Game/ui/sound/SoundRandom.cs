/// <summary>Selects one of several sounds at random; it never plays itself.</summary>
public class SoundRandom(SoundRandomCA ca) : Sound(ca)
{
    public new SoundRandomCA ca => (SoundRandomCA)base.ca;

    /// <summary>Returns the id of a random sound, or 0 if there is none.</summary>
    internal int Draw() => ca.list.Count == 0 ? 0 : ca.list[(int)(SafeMath.RandomUnsafe() * ca.list.Count)].sound.id;
}

/// <summary>The record of a sound that is selected at random.</summary>
public class SoundRandomCA : SoundCA
{
    [Property("音效列表", After = nameof(isBindAction))] public List<SoundRandomFVO> list = [];
}

/// <summary>One of the sounds to select from.</summary>
public class SoundRandomFVO
{
    [Reference<SoundFactory>("音效")] public FactoryOrder sound = new();
}
