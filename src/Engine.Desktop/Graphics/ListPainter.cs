using System.Numerics;

namespace Engine.Desktop;

/// <summary>Draws lists of triangles with as few draw calls as their commands allow.</summary>
/// <param name="copyBehind">Returns a copy of the current render target.</param>
internal sealed unsafe class ListPainter(MeshPainter meshes, Func<GpuTexture> copyBehind)
{
    private const int MaxMasks = 4;

    private readonly Matrix4x4[] _toMask = new Matrix4x4[MaxMasks];
    private readonly Vector4[] _areas = new Vector4[MaxMasks];
    private readonly Vector4[] _softness = new Vector4[MaxMasks];

    private readonly PixelArea[] _sides = new PixelArea[4];
    private Matrix4x4 _toPicture;
    private ShaderProgram? _program;
    private DrawMask? _mask;

    /// <summary>The number of draw calls in the current frame.</summary>
    public int Calls { get; set; }

    /// <summary>The viewport in the target.</summary>
    public PixelArea View { get; set; }

    /// <param name="camera">The camera for the meshes in the list.</param>
    /// <param name="isBehindSolid">Whether solid meshes hide the triangles behind them.</param>
    public void Draw(DrawList list, in Matrix4x4 toPicture, Camera? camera = null, bool isBehindSolid = false)
    {
        if (list.CommandCount == 0)
            return;
        GpuBuffers.Of(list);
        Begin(isBehindSolid);
        _toPicture = toPicture;
        _program = null;
        DrawMask? known = null;
        var cut = default(MaskCut);
        var covered = list.CoveredCount;
        foreach (ref readonly var command in list.Commands)
        {
            covered--;
            if (command.Mesh is { } mesh)
            {
                if (camera is not null)
                    meshes.Draw(mesh, command.MeshPart, camera, mesh.IsSolid(command.MeshPart));
                GpuBuffers.Of(list);
                Begin(isBehindSolid);
                _program = null;
                continue;
            }
            if (command.IndexCount == 0)
                continue;
            GpuTexture.IsCovered = covered >= 0;
            var image = GpuTexture.Of(command.Texture);
            // Triangles whose texture isn't loaded are skipped; those without a texture have a plain colour.
            if (image is null && command.Texture is not null)
                continue;
            if (covered >= 0)
            {
                // Covered triangles are drawn into a single pixel, to warm up their textures and shaders before they become visible.
                Draw(command, image, command.Mask is null ? ShaderKind.Flat : ShaderKind.MaskedFlat, new(0, 0, 1, 1));
                View.Limit();
                continue;
            }
            if (command.Mask is null)
            {
                Draw(command, image, ShaderKind.Flat);
                continue;
            }
            if (command.Mask != known)
                cut = MaskCut.Of(known = command.Mask, toPicture, View);
            DrawMasked(command, image, cut);
            View.Limit();
        }
        GpuTexture.IsCovered = false;
    }

    private void DrawMasked(in DrawCommand command, GpuTexture? image, MaskCut cut)
    {
        // Drawn in one piece, since each part would need a new copy of the background.
        if (ShaderLibrary.Get(ShaderKind.Flat, command.Material?.Shader).IsTexture("behind"))
            cut = cut with { Clear = default };
        if (!cut.Clear.IsEmpty)
            Draw(command, image, ShaderKind.Flat, cut.Clear);
        cut.FadingSides(_sides);
        foreach (var side in _sides)
            if (!side.IsEmpty)
                Draw(command, image, ShaderKind.MaskedFlat, side);
    }

    private void Draw(in DrawCommand command, GpuTexture? image, ShaderKind kind, PixelArea? area = null)
    {
        var next = ShaderLibrary.Get(kind, command.Material?.Shader);
        if (next != _program)
        {
            _program = next;
            _program.Use();
            _program.Set("toPicture", _toPicture);
            SetMask(_program, _mask = command.Mask);
        }
        else if (command.Mask != _mask)
            SetMask(_program, _mask = command.Mask);
        if (_program.IsTexture("behind"))
            _program.SetTexture("behind", copyBehind());
        area?.Limit();
        GpuTexture.Bind(image, 0);
        _program.Set("imageSize", command.Texture?.Width ?? 1, command.Texture?.Height ?? 1);
        _program.Set("additive", command.Material is { IsAdditive: true } ? 1f : 0);
        ValueSetter.Apply(_program, command.Material?.Values, command.Values);
        GL.DrawElements(GL.Triangles, command.IndexCount, GL.UnsignedInt, (nint)command.FirstIndex * sizeof(uint));
        Calls++;
    }

    private static void Begin(bool isBehindSolid)
    {
        GL.Enable(GL.Blend);
        GL.BlendFunc(GL.One, GL.OneMinusSrcAlpha);
        if (isBehindSolid)
            GL.Enable(GL.DepthTest);
        else
            GL.Disable(GL.DepthTest);
        GL.DepthFunc(GL.LessOrEqual);
        GL.DepthMask(0);
    }

    private void SetMask(ShaderProgram program, DrawMask? mask)
    {
        var count = 0;
        for (; mask is not null && count < MaxMasks; mask = mask.Outer, count++)
        {
            _toMask[count] = mask.ToMask;
            _areas[count] = new(mask.Area.x, mask.Area.y, mask.Area.Right, mask.Area.Top);
            _softness[count] = mask.Softness;
        }
        program.Set("maskCount", count);
        program.Set("toMask", _toMask.AsSpan(0, count));
        program.Set("maskArea", _areas.AsSpan(0, count));
        program.Set("maskSoft", _softness.AsSpan(0, count));
    }
}
