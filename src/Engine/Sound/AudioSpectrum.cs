using System.Numerics;

namespace Engine;

/// <summary>Computes the frequency spectrum of sound samples.</summary>
internal static class AudioSpectrum
{
    /// <summary>The average of the window function, by which the result must be divided.</summary>
    private const double WindowShare = 0.35875;

    /// <summary>Fills bands from low to high; 1 is a full-scale tone. Needs twice as many samples as bands, rounded up to a power of two.</summary>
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

    // A Blackman-Harris window: reduces the leakage of loud tones into neighbouring bands.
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
