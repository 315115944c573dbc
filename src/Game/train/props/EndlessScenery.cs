/// <summary>Keeps a row of scenery around the camera, so that it never ends.</summary>
public class EndlessScenery : Component
{
    protected override void OnAfterFrame()
    {
        if (Camera.Main is not { } camera || Owner.Parent is not { } plane || Owner.Get<SceneryRow>()?.Sprite is not { } picture)
            return;
        // Every second copy is mirrored, so the row is the same again after two.
        var period = picture.Size.x / Renderer.PixelsPerUnit * 2;
        var ahead = plane.ToLocalPoint(camera.Owner.Position).x;
        Owner.LocalPosition = Owner.LocalPosition with { x = MathF.Round(ahead / period) * period };
    }
}
