namespace Engine;

/// <summary>What one camera sees: solid meshes, which hide one another by depth, and all else from back to front.</summary>
internal sealed class CameraPicture
{
    public DrawList Flat { get; } = new();

    public List<MeshRenderer> Solid { get; } = [];

    public void Fill(Camera camera)
    {
        Flat.Clear();
        Solid.Clear();
        var renderers = Renderer.Sorted();
        for (var index = 0; index < renderers.Count; index++)
        {
            var renderer = renderers[index];
            if (renderer.IsHidden || (camera.LayerMask >> renderer.Owner.Layer & 1) == 0)
                continue;
            if (renderer is MeshRenderer { HasSolidParts: true } mesh)
                Solid.Add(mesh);
            try
            {
                renderer.Draw(Flat);
            }
            catch (Exception failure)
            {
                Log.Exception(failure);
            }
        }
    }
}
