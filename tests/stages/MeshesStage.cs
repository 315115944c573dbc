namespace Stages;

/// <summary>A toy train runs through a foggy wood: lit meshes with shadows, lamps that move, and pictures and texts between them.</summary>
public sealed class MeshesStage : Stage
{
    private Camera camera = null!;

    protected override void OnCreated()
    {
        camera = AddCamera(default);
        camera.FieldOfView = 32;
        Owner.Add<ToyLand>();
    }

    protected override void OnFrame()
    {
        var turn = MathF.Sin((float)Clock.Now * 0.12f) * 0.35f;
        camera.Owner.Position = new(MathF.Sin(turn) * 17, 6.2f, -MathF.Cos(turn) * 17);
        camera.Owner.LookAt(new(0, 0.7f, 0));
    }
}
