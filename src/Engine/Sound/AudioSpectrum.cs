using System.Numerics;

namespace Engine;

/// <summary>Tells how strong each frequency is in a stretch of sound.</summary>
internal static class AudioSpectrum
{
    /// <summary>How much of a steady tone the window lets through.</summary>
    private const double WindowShare = 0.35875;

    /// <summary>Fills bands from low to high, with 1 for a tone as loud as can be; needs a power of two of samples, at least twice as many as bands.</summary>
    public static void Measure(ReadOnlySpan<float> samples, Span<float> bands)
    {
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)bands.Length * 2);
        var values = new Complex[size];
        for (var index = 0; index < size; index++)
            values[index] = samples[samples.Length - size + index] * Window(index, size);
        Transform(values);
        for (var band = 0; band < bands.Length; band++)
            bands[band] = (float)(values[band].Magnitude * 2 / (size * WindowShare));
    }

    // Blackman-Harris: one loud tone doesn't leak over the quiet ones beside it.
    private static double Window(int index, int size)
    {
        var angle = 2 * Math.PI * index / (size - 1);
        return WindowShare - 0.48829 * Math.Cos(angle) + 0.14128 * Math.Cos(2 * angle) - 0.01168 * Math.Cos(3 * angle);
    }

    private static void Transform(Span<Complex> values)
    {
        if (values.Length == 1)
            return;
        var half = values.Length / 2;
        var even = new Complex[half];
        var odd = new Complex[half];
        for (var index = 0; index < half; index++)
            (even[index], odd[index]) = (values[index * 2], values[index * 2 + 1]);
        Transform(even);
        Transform(odd);
        for (var index = 0; index < half; index++)
        {
            var turned = Complex.FromPolarCoordinates(1, -2 * Math.PI * index / values.Length) * odd[index];
            values[index] = even[index] + turned;
            values[index + half] = even[index] - turned;
        }
    }
}
