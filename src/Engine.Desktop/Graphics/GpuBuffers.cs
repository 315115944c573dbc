using System.Runtime.CompilerServices;

namespace Engine.Desktop;

/// <summary>Vertex and index buffers on the graphics device, and their layout.</summary>
internal sealed unsafe class GpuBuffers
{
    private readonly uint _vertexArray;
    private readonly uint _vertices;
    private readonly uint _indices;
    private readonly uint _usage;
    private readonly int _window = GpuTrash.Window;
    private int _version = -1;
    private nint _vertexCapacity;
    private nint _indexCapacity;

    /// <param name="layout">For each shader input: the number of components, their type, and the offset in bytes.</param>
    private GpuBuffers(int stride, ReadOnlySpan<(int Count, uint Kind, int At)> layout, uint usage)
    {
        _usage = usage;
        uint array;
        var made = stackalloc uint[2];
        GL.GenVertexArrays(1, &array);
        GL.GenBuffers(2, made);
        (_vertexArray, _vertices, _indices) = (array, made[0], made[1]);
        GL.BindVertexArray(array);
        GL.BindBuffer(GL.ArrayBuffer, _vertices);
        GL.BindBuffer(GL.ElementArrayBuffer, _indices);
        for (var index = 0; index < layout.Length; index++)
        {
            GL.EnableVertexAttribArray((uint)index);
            GL.VertexAttribPointer((uint)index, layout[index].Count, layout[index].Kind, (byte)(layout[index].Kind == GL.UnsignedByte ? 1 : 0), stride, layout[index].At);
        }
    }

    ~GpuBuffers()
    {
        if (_window != GpuTrash.Window)
            return;
        GpuTrash.Add(GpuThing.VertexArray, _vertexArray);
        GpuTrash.Add(GpuThing.Buffer, _vertices);
        GpuTrash.Add(GpuThing.Buffer, _indices);
    }

    /// <summary>The buffers of a list, uploaded only when the list has changed.</summary>
    public static GpuBuffers Of(DrawList list)
    {
        var buffers = list.Device as GpuBuffers;
        if (buffers?._window != GpuTrash.Window)
            list.Device = buffers = new(sizeof(Vertex), [(3, GL.Float, 0), (2, GL.Float, 12), (4, GL.UnsignedByte, 20), (4, GL.UnsignedByte, 24)], GL.StreamDraw);
        GL.BindVertexArray(buffers._vertexArray);
        if (buffers._version == list.Version)
            return buffers;
        buffers._version = list.Version;
        buffers.Upload<Vertex>(list.Vertices, list.Indices);
        return buffers;
    }

    public static GpuBuffers Of(Mesh mesh)
    {
        if (mesh.Device is GpuBuffers known && known._window == GpuTrash.Window)
        {
            GL.BindVertexArray(known._vertexArray);
            return known;
        }
        var buffers = new GpuBuffers(sizeof(MeshVertex), [(3, GL.Float, 0), (2, GL.Float, 24), (4, GL.UnsignedByte, 32), (3, GL.Float, 12)], GL.StaticDraw);
        buffers.Upload<MeshVertex>(mesh.Vertices, mesh.Parts.SelectMany(part => part).ToArray());
        mesh.Device = buffers;
        return buffers;
    }

    private void Upload<T>(ReadOnlySpan<T> vertexData, ReadOnlySpan<uint> indexData) where T : unmanaged
    {
        GL.BindBuffer(GL.ArrayBuffer, _vertices);
        fixed (T* data = vertexData)
            _vertexCapacity = Upload(GL.ArrayBuffer, data, vertexData.Length * Unsafe.SizeOf<T>(), _vertexCapacity);
        fixed (uint* data = indexData)
            _indexCapacity = Upload(GL.ElementArrayBuffer, data, indexData.Length * sizeof(uint), _indexCapacity);
    }

    // Orphans the old buffer each time, since the device may still be drawing from it.
    private nint Upload(uint target, void* data, nint size, nint capacity)
    {
        if (_usage == GL.StaticDraw)
        {
            GL.BufferData(target, size, data, _usage);
            return size;
        }
        if (size > capacity)
            capacity = Math.Max(size, capacity * 2);
        GL.BufferData(target, capacity, null, _usage);
        GL.BufferSubData(target, 0, size, data);
        return capacity;
    }
}
