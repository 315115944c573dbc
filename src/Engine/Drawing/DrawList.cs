namespace Engine;

/// <summary>Triangles in drawing order, collected without a window and uploaded to the graphics device as they are.</summary>
public sealed class DrawList
{
    private Vertex[] _vertices = new Vertex[256];
    private uint[] _indices = new uint[384];
    private DrawCommand[] _commands = new DrawCommand[16];

    public int VertexCount { get; private set; }
    public int IndexCount { get; private set; }
    public int CommandCount { get; private set; }

    /// <summary>Incremented on every change.</summary>
    public int Version { get; private set; }

    /// <summary>The number of commands at the start that are completely covered by what follows.</summary>
    public int CoveredCount { get; private set; }

    /// <summary>The graphics device's copy of the list.</summary>
    internal object? Device { get; set; }

    public Span<Vertex> Vertices => _vertices.AsSpan(0, VertexCount);
    public Span<uint> Indices => _indices.AsSpan(0, IndexCount);
    public Span<DrawCommand> Commands => _commands.AsSpan(0, CommandCount);

    public void Clear()
    {
        // Commands hold references: they must not keep unloaded assets in memory.
        Array.Clear(_commands, 0, CommandCount);
        VertexCount = IndexCount = CommandCount = CoveredCount = 0;
        Version++;
    }

    /// <summary>Marks all triangles up to now as covered by what is drawn next.</summary>
    public void Cover() => CoveredCount = CommandCount;

    /// <summary>Sets the state for the next triangles; unchanged state continues the same command.</summary>
    public void Use(Texture? texture, Material? material = null, ShaderValues? values = null, DrawMask? mask = null)
    {
        if (CommandCount > CoveredCount)
        {
            ref var last = ref _commands[CommandCount - 1];
            if (last.Texture == texture && last.Material == material && last.Values == values && last.Mask == mask && last.Mesh is null)
                return;
            if (last.IndexCount == 0 && last.Mesh is null)
                CommandCount--;
        }
        Add(new() { Texture = texture, Material = material, Values = values, Mask = mask, FirstIndex = IndexCount });
    }

    /// <summary>Allocates vertices, and returns them with the index of the first one.</summary>
    public Span<Vertex> AddVertices(int count, out uint first)
    {
        first = (uint)VertexCount;
        if (VertexCount + count > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, VertexCount + count));
        VertexCount += count;
        Version++;
        return _vertices.AsSpan(VertexCount - count, count);
    }

    /// <summary>Allocates indices in the current command.</summary>
    public Span<uint> AddIndices(int count)
    {
        if (IndexCount + count > _indices.Length)
            Array.Resize(ref _indices, Math.Max(_indices.Length * 2, IndexCount + count));
        IndexCount += count;
        _commands[CommandCount - 1].IndexCount += count;
        return _indices.AsSpan(IndexCount - count, count);
    }

    /// <summary>Adds a quad of four vertices: lower left, upper left, upper right, lower right.</summary>
    public Span<Vertex> AddQuad()
    {
        var corners = AddVertices(4, out var first);
        var order = AddIndices(6);
        order[0] = first;
        order[1] = first + 1;
        order[2] = first + 2;
        order[3] = first;
        order[4] = first + 2;
        order[5] = first + 3;
        return corners;
    }

    /// <summary>Adds a part of a mesh that must be drawn between the triangles around it.</summary>
    internal void AddMesh(MeshRenderer mesh, int part) => Add(new() { Mesh = mesh, MeshPart = part, FirstIndex = IndexCount });

    private void Add(in DrawCommand command)
    {
        if (CommandCount == _commands.Length)
            Array.Resize(ref _commands, CommandCount * 2);
        _commands[CommandCount++] = command;
        Version++;
    }
}
