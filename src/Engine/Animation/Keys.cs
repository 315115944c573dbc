namespace Engine;

/// <summary>A value with keyframes: interpolated between the keys, and constant before the first and after the last one.</summary>
public sealed class Keys<T>
{
    private readonly float[] _times;
    private readonly T[] _values;
    private readonly KeyEase[] _eases;
    private readonly Blend<T>? _blend = Blend.Of<T>();

    /// <summary>Keys in order of time. Values that can't be interpolated jump.</summary>
    public Keys(IReadOnlyCollection<(float Time, T Value, KeyEase Ease)> keys)
    {
        if (keys.Count == 0)
            throw new ArgumentException("there are no keys");
        _times = [.. keys.Select(static key => key.Time)];
        _values = [.. keys.Select(static key => key.Value)];
        _eases = [.. keys.Select(static key => key.Ease)];
        for (var index = 1; index < _times.Length; index++)
            if (!(_times[index] >= _times[index - 1]))
                throw new ArgumentException($"the key at {_times[index]} follows one at {_times[index - 1]}");
    }

    internal Keys(float[] times, T[] values, KeyEase[] eases) => (_times, _values, _eases) = (times, values, eases);

    public ReadOnlySpan<float> Times => _times;

    public ReadOnlySpan<T> Values => _values;

    internal ReadOnlySpan<KeyEase> Eases => _eases;

    public T At(float time)
    {
        var last = _times.Length - 1;
        if (!(time > _times[0]))
            return _values[0];
        if (time >= _times[last])
            return _values[last];
        var key = 0;
        while (_times[key + 1] <= time)
            key++;
        if (_blend is null)
            return _values[key];
        return _blend.At(_values[key], _values[key + 1], _eases[key].At((time - _times[key]) / (_times[key + 1] - _times[key])));
    }

    /// <summary>The same keys with other values.</summary>
    internal Keys<TOther> Select<TOther>(Func<T, TOther> other) => new(_times, [.. _values.Select(other)], _eases);
}
