using System.IO.MemoryMappedFiles;

namespace Engine;

/// <summary>Memory outside the managed heap, which is freed at once. Images need much of it for a short time, and would trigger long garbage collections.</summary>
internal sealed unsafe class NativeBytes : IDisposable
{
    private readonly MemoryMappedViewAccessor _view;
    private readonly int _length;

    public NativeBytes(int length)
    {
        // An empty file can't be mapped.
        using var memory = MemoryMappedFile.CreateNew(null, Math.Max(1, length));
        (_view, _length) = (memory.CreateViewAccessor(), length);
    }

    /// <summary>Must not be used after <see cref="Dispose"/>.</summary>
    public Span<byte> All => new((void*)_view.SafeMemoryMappedViewHandle.DangerousGetHandle(), _length);

    /// <summary>A stream over a part, valid until <see cref="Dispose"/>.</summary>
    public Stream Open(int start, int length) => new UnmanagedMemoryStream(_view.SafeMemoryMappedViewHandle, start, length);

    public void Dispose() => _view.Dispose();
}
