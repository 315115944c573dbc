namespace Engine;

/// <summary>What one camera sees: solid meshes, which use the depth buffer, and everything else from back to front.</summary>
internal sealed class CameraPicture
{
    public DrawList Flat { get; } = new();

    public List<MeshRenderer> Solid { get; } = [];

    public void Fill(Camera camera)
    {
        Flat.Clear();
        Solid.Clear();
        var renderers = Renderer.Sorted();
        var canvas = 0;
        for (var index = 0; index < renderers.Count; index++)
        {
            var renderer = renderers[index];
            if (!camera.Shows(renderer))
                continue;
            for (; canvas < CanvasTree.StandingCount && DrawOrder.Compare(CanvasTree.StandingAt(canvas), renderer) < 0; canvas++)
                Draw(camera, canvas);
            renderer.Share = 1;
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
        for (; canvas < CanvasTree.StandingCount; canvas++)
            Draw(camera, canvas);
    }

    private void Draw(Camera camera, int canvas)
    {
        if (camera.Sees(CanvasTree.StandingAt(canvas)))
            CanvasTree.PaintStanding(canvas, Flat, camera);
    }
}
