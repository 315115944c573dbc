namespace Engine;

/// <summary>Shows a snapshot of a skeleton in the world, such as an afterimage.</summary>
public sealed class PosedMeshRenderer : Renderer, IHasColor
{
    public PosedMesh? Mesh { get; set; }

    public Color Color { get; set; } = Color.White;

    public override void Draw(DrawList list)
    {
        if (Mesh is not { List: var picture } || Color.a <= 0)
            return;
        var (tint, dark) = (Tinted(Color), Tint(Color).Dark);
        ref readonly var world = ref Owner.ToWorld;
        foreach (ref readonly var command in picture.Commands)
        {
            if (!Alive(command.Texture))
                continue;
            list.Use(command.Texture, Material, OwnValues);
            // Skeletons are drawn as quads: six indices for four vertices.
            var first = (int)picture.Indices[command.FirstIndex];
            for (var quad = 0; quad < command.IndexCount / 6; quad++)
            {
                var corners = list.AddQuad();
                picture.Vertices.Slice(first + quad * 4, 4).CopyTo(corners);
                foreach (ref var corner in corners)
                {
                    corner.Position = System.Numerics.Vector3.Transform(corner.Position, world);
                    corner.Color = Vertex.Pack(tint * Vertex.Unpack(corner.Color));
                    if (dark != 0)
                        corner.Dark = dark;
                }
            }
        }
    }
}
