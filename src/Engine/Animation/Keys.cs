namespace Engine;

/// <summary>A value that changes over time from key to key; before the first key and after the last one it stays.</summary>
public sealed class Keys<T>
{
    private readonly float[] times;
    private readonly T[] values;
    private readonly KeyEase[] eases;
    private readonly Blend<T>? blend = Blend.Of<T>();

    /// <summary>Keys in order of time. Values that can't be interpolated jump.</summary>
    public Keys(IReadOnlyCollection<(float Time, T Value, KeyEase Ease)> keys)
    {
        if (keys.Count == 0)
            throw new ArgumentException("there are no keys");
        times = [.. keys.Select(static key => key.Time)];
        values = [.. keys.Select(static key => key.Value)];
        eases = [.. keys.Select(static key => key.Ease)];
        for (var index = 1; index < times.Length; index++)
            if (!(times[index] >= times[index - 1]))
                throw new ArgumentException($"the key at {times[index]} follows one at {times[index - 1]}");
    }

    public ReadOnlySpan<float> Times => times;

    public ReadOnlySpan<T> Values => values;

    public T At(float time)
    {
        var last = times.Length - 1;
        if (!(time > times[0]))
            return values[0];
        if (time >= times[last])
            return values[last];
        var key = 0;
        while (times[key + 1] <= time)
            key++;
        if (blend is null)
            return values[key];
        return blend.At(values[key], values[key + 1], eases[key].At((time - times[key]) / (times[key + 1] - times[key])));
    }
}
