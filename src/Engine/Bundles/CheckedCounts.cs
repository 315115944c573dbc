namespace Engine;

/// <summary>Counts in files. A damaged one may ask for gigabytes.</summary>
internal static class CheckedCounts
{
    /// <summary>The count, if the rest of the stream can hold as many items of at least that size in bytes.</summary>
    /// <exception cref="InvalidDataException">It can't.</exception>
    public static int Checked(this BinaryReader from, int count, int size = 1)
    {
        var stream = from.BaseStream;
        return count >= 0 && count <= (stream.Length - stream.Position) / size ? count : throw new InvalidDataException("it is damaged");
    }
}
